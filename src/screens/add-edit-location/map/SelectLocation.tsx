/*
 * Runs the wizard step in which a map is moved under a pin to place a location, new or edited.
 * `getOpening` picks the first view from the form values, the edited place or a default, and
 * `usePinMap` then moves and reads the map. The footer counts as valid once a point is chosen, by
 * a drag or on an earlier visit, and the zoom is near enough. Confirming writes the point and zoom
 * to the wizard context before leaving: an edit goes back, an addition goes on to `AddDetails`.
 */
import { useState } from 'react';
import { ScaledStyleSheet, View } from '@/components';
import { MapContextProvider } from '@/map/contexts/MapContext';
import { MapEventContextProvider } from '@/map/contexts/MapEventContext';
import { SearchMapProvider } from '@/map/contexts/SearchMapContext';
import { checkPermission } from '@/map/permissions';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { locationAddLocationMapView } from '@/services/analytics/eventNames';
import type { LocationMode } from '../locationTypeOptions';
import { useAddEditWizardContext } from '../wizard/AddEditWizardContext';
import { AddEditWizardFooter } from '../wizard/AddEditWizardFooter';
import { useFocus } from '../wizard/FocusedScreenContext';
import { useStepView } from '../wizard/useStepView';
import { getOpening } from './getOpening';
import { PinMap } from './PinMap';
import { isTooFarOut } from './pinPosition';
import { RecenterSquare } from './RecenterSquare';
import { usePinMap } from './usePinMap';
import { ZoomNote } from './ZoomNote';

const FLIGHT_MS = 250;

/** The step that places the location: the map moves under a pin. */
export const SelectLocation = () => (
  <SearchMapProvider mapKey="add_edit_location">
    <MapContextProvider>
      <MapEventContextProvider>
        <LocationPin />
      </MapEventContextProvider>
    </MapContextProvider>
  </SearchMapProvider>
);

function LocationPin() {
  const navigation = useSafeNavigation();
  const { mode, edit: isEdit = false, location } = useRouteParams<'SelectLocation'>();
  const { formValues, updateForm, mapState, setMapState } = useAddEditWizardContext();
  // Kept from the first render, so `isChosen` goes on meaning "confirmed on an earlier visit" even
  // after `confirm` has filled `formValues`.
  const [{ opening, isChosen }] = useState(() =>
    getOpening({ isEdit, chosen: formValues, chosenZoom: mapState?.zoomLevel, stored: location }),
  );
  const [hasChosen, setHasChosen] = useState(isChosen);
  const [footerHeight, setFooterHeight] = useState(0);
  const [showsUser, setShowsUser] = useState(false);
  const pin = usePinMap({ opening, onMovedByHand: () => setHasChosen(true) });
  useFocus('SelectLocation');
  useStepView(locationAddLocationMapView);

  // A flight isn't a move by hand, so it leaves `hasChosen` alone: on a first visit the user still
  // has to drag the map before going on.
  const goNearMe = async () => {
    const position = await pin.locate();
    if (position) pin.goTo(position, { animationDuration: FLIGHT_MS });
  };

  const startNearUser = async () => {
    // An edit stays on its opening view. Without permission an addition does too, and the user
    // isn't shown on the map.
    if (isEdit || !(await checkPermission('location'))) return;
    setShowsUser(true);
    // A point confirmed earlier must stay under the pin instead of giving way to the device's
    // position.
    if (!isChosen) goNearMe();
  };

  const goBack = () => {
    // Forgets the zoom of an earlier update, so the next visit opens at 11.75 again, just short of
    // the required 12. The confirmed point itself stays in the form values.
    if (isEdit) setMapState((state) => ({ ...state, zoomLevel: undefined }));
    navigation.goBack();
  };

  const confirm = async () => {
    const point = await pin.readPin();
    // A second press, or a map that was still zooming out.
    if (!point || isTooFarOut(point.zoomLevel) || !navigation.isFocused()) return;
    // Map positions put longitude first; the form keeps the two by name.
    const [longitude, latitude] = point.position;
    updateForm({ latitude, longitude });
    setMapState({ zoomLevel: point.zoomLevel });
    if (isEdit) navigation.goBack();
    else
      navigation.navigate('AddEditLocation', {
        screen: 'AddDetails',
        params: { mode: mode as LocationMode },
      });
  };

  return (
    <View.Column flex={1}>
      <PinMap
        {...pin.mapProps}
        id="add-edit-select-location"
        bottomInset={footerHeight}
        pitchEnabled
        userLocationVisible={showsUser}
        onDidFinishLoadingMap={startNearUser}
        controls={
          <>
            {pin.isTooFar && <ZoomNote style={styles.note} />}
            <RecenterSquare onPress={goNearMe} style={styles.recenter} />
          </>
        }
      />
      <AddEditWizardFooter
        backButton
        buttonText={isEdit ? 'Update' : 'Next'}
        isValid={hasChosen && !pin.isTooFar}
        backCallback={goBack}
        nextCallback={confirm}
        getFooterHeight={setFooterHeight}
      />
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  // Low enough to leave the pin free on a phone that lies on its side.
  note: { top: '@base', paddingVertical: '@base' },
  recenter: { position: 'absolute', bottom: '@mediumLarge', left: '@medium' },
});
