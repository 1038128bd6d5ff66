/*
 * Takes the name of the place to be added. Depending on the mode it is a plain text field, or a
 * search among listed campgrounds that can also accept the typed text as a new name. A new name
 * goes into the shared form values and leads to the map. A listed result is fetched first and
 * leads to AlreadyListed, which reads it from the store.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { getCampground } from '@/actions/fetch';
import { BaseInput, LoadingOverlay, readableColumn, View } from '@/components';
import { BaseAutocomplete } from '@/map/autocomplete';
import { isNearMe, type PickedPlace } from '@/map/autocomplete/types';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { locationAddNameView, userSearchEvent } from '@/services/analytics/eventNames';
import { useAppDispatch } from '@/store/react';
import { getLocationNameLabel } from '../../locationTypeOptions';
import { useAddEditWizardContext } from '../AddEditWizardContext';
import { AddEditWizardFooter } from '../AddEditWizardFooter';
import { useFocus } from '../FocusedScreenContext';
import { Header } from '../Header';
import { StepBody } from '../StepBody';
import { LOW } from '../StepPicture';
import { useStepView } from '../useStepView';
import { searchTexts } from './searchTexts';

const fromScreen = 'AddLocation';

/** Below this height a title beside the keyboard would leave no room for the results. */
const LOW_WITH_KEYBOARD = 700;

/** Finds the place among the listed ones, or names a new one. */
export function StartBySearching() {
  const { mode = 'public' } = useRouteParams<'StartBySearching'>();
  const { navigate } = useSafeNavigation();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { formValues, updateForm } = useAddEditWizardContext();
  // Starts from the name in the wizard's context, so a user who comes back to this step, even
  // after changing the kind, finds it filled in.
  const [name, setName] = useState(formValues.name ?? '');
  const [isFetching, setIsFetching] = useState(false);
  // A ref, not state, since openListed must see the newest pick after its await, and not the one
  // from its own render.
  const lastPick = useRef<PickedPlace>(undefined);
  const [footerHeight, setFooterHeight] = useState(0);
  // Set when the input gets focus and not reset on this screen, so the title stays away once it
  // had to make room.
  const [isSearching, setIsSearching] = useState(false);
  // On a window 667 high, focusing the input raises the limit to 700, and 667 < 700 hides the
  // title.
  const isLow = useWindowDimensions().height < (isSearching ? LOW_WITH_KEYBOARD : LOW);
  useFocus('StartBySearching');
  useStepView(locationAddNameView);

  // Updates the form values before it navigates, since later steps show and save this name.
  const addNew = (newName: string) => {
    AnalyticsService.event(userSearchEvent, { query: newName, fromScreen, searchType: 'add new listing' });
    updateForm({ name: newName });
    navigate('AddEditLocation', { screen: 'SelectLocation', params: { mode } });
  };
  const openListed = async (result: PickedPlace) => {
    // The entry for the user's own position is no listed place and has nothing to open.
    if (isNearMe(result)) return;
    AnalyticsService.event(userSearchEvent, { query: result.name, fromScreen, searchType: 'already listed' });
    // Route params and the store lookup work with text ids, so the id is converted once here.
    const alreadyListedCampgroundId = String(result.id);
    lastPick.current = result;
    setIsFetching(true);
    await dispatch(getCampground(alreadyListedCampgroundId));
    // If A is picked and then B, the answer for A stops here. It must not clear the overlay
    // either, as B is still being fetched.
    if (lastPick.current !== result) return;
    setIsFetching(false);
    // The user may have gone back during the fetch; navigating now would pull them into a step
    // they didn't ask for.
    if (!navigation.isFocused()) return;
    const params = { mode, alreadyListedCampgroundId, name: result.name };
    navigate('AddEditLocation', { screen: 'AlreadyListed', params });
  };

  const { title, description, placeholder, isPlainName } = searchTexts[mode];
  const label = getLocationNameLabel(mode);
  const header = <Header title={title} description={description} />;
  // Both branches end in addNew. Here the Continue button gives the name and is off while it is
  // empty; below, the autocomplete hands over the typed value, so that footer has no next button.
  if (isPlainName)
    return (
      <View.Column flex>
        <StepBody footerHeight={footerHeight}>
          {header}
          <BaseInput.Boxed
            id="addLocationBasicInput"
            label={label}
            placeholder={placeholder}
            value={name}
            onChangeText={setName}
            autoCapitalize="words"
          />
        </StepBody>
        <AddEditWizardFooter
          backButton
          buttonText="Continue"
          isValid={name !== ''}
          onPress={() => addNew(name)}
          getFooterHeight={setFooterHeight}
        />
      </View.Column>
    );
  return (
    <View.Column flex>
      {!isLow && (
        <View.Column paddingHorizontal="mediumLarge" style={readableColumn}>
          {header}
        </View.Column>
      )}
      <View.Column flex style={{ paddingBottom: footerHeight }}>
        <BaseAutocomplete
          standalone
          addListingMode
          fromScreen={fromScreen}
          endpoint="campgrounds"
          includeAddresses={false}
          showNearMe={false}
          inputLabel={label}
          placeholder={placeholder}
          defaultValue={name}
          onInputFocus={() => setIsSearching(true)}
          onResultSelected={openListed}
          onInputValueSelected={({ value }) => addNew(value)}
        />
      </View.Column>
      <AddEditWizardFooter backButton showNextButton={false} getFooterHeight={setFooterHeight} />
      <LoadingOverlay isLoading={isFetching} />
    </View.Column>
  );
}
