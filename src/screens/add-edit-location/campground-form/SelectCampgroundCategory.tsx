import { getCurrentId } from '@/actions/writeQueue/serverIds';
import { Button } from '@/components/button';
import { useFormActions } from '@/components/form/useForm';
import { ScrollView } from '@/components/scroll';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { onMapReset } from '@/map/view/mapCommands';
import { useAnimatedHeader } from '@/navigation/headers/useAnimatedHeader';
import { CONTACT_EMAIL, FAQS } from '@/services/links';
import { openURL } from '@/services/urls';
import { useAppDispatch } from '@/store/react';
import { isClientId } from '@/utils/clientIds';
import { ADD_CAMPGROUND_MAP } from '../map/storePinnedPoint';
import { CampgroundCategoryCard } from './CampgroundCategoryCard';
import { type CampgroundCategory, campgroundCategories } from './categories';
import { useSubmission } from './submission/SubmissionContext';

const eventData = { target: 'support' };

const Link = ({ label, eventID, address }: { label: string; eventID: string; address: string }) => (
  <Button.Unstyled id={eventID} eventID={eventID} eventData={eventData} onPress={() => void openURL(address)}>
    <Text.CtaAction fontColor="$colors-interactionPrimary">{label}</Text.CtaAction>
  </Button.Unstyled>
);

const HelpLinks = () => (
  <View.Column alignItems="center">
    <Text.Body textAlign="center">Need Some Help?</Text.Body>
    <View.Row alignItems="center" justifyContent="center">
      <Link label="Visit our FAQs" eventID="orvo_faqs" address={FAQS} />
      <Text.Body>{'\u00a0or\u00a0'}</Text.Body>
      <Link label="Contact Us" eventID="orvo_contact_us" address={CONTACT_EMAIL} />
    </View.Row>
  </View.Column>
);

const noPlace = {
  address: undefined,
  addressObject: undefined,
  name: undefined,
  latitude: undefined,
  longitude: undefined,
  userLocation: undefined,
};

/** Every way from here leads to another place, but for one that still waits and was saved in the wrong category. */
function useBeginPlace() {
  const dispatch = useAppDispatch();
  const { setValues } = useFormActions();
  const { saved, startOver } = useSubmission();
  return (category: CampgroundCategory) => {
    const isWaiting = saved && isClientId(getCurrentId(saved.id));
    if (!isWaiting || saved.values.category === category) {
      dispatch(onMapReset(ADD_CAMPGROUND_MAP));
      setValues?.(noPlace);
      startOver();
    }
    setValues?.({ category });
  };
}

/** The first step: what kind of place to add. */
export function SelectCampgroundCategory() {
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title: 'Add Camping', leftBack: true });
  const beginPlace = useBeginPlace();
  return (
    <ScrollView isAnimated onScroll={onScroll} topInset="header" bottomInset="bottom">
      <View.Column paddingHorizontal="mediumLarge" paddingBottom="large">
        <Text.SubHeader accessibilityRole="header" textAlign="left" onLayout={onTitleLayout}>
          Add Camping
        </Text.SubHeader>
        <Text.Body marginTop="base" marginBottom="mediumLarge">
          Contributing to The Quarvel helps make the world a better place
        </Text.Body>
        {campgroundCategories.map((category) => (
          <CampgroundCategoryCard
            key={category}
            category={category}
            style={styles.card}
            onChosen={beginPlace}
          />
        ))}
        <HelpLinks />
      </View.Column>
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({ card: { marginBottom: '@mediumLarge' } });
