import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useFormActions } from '@/components/form/useForm';
import { ScrollView } from '@/components/scroll';
import { Text } from '@/components/text';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { onMapReset } from '@/map/view/mapCommands';
import { useAnimatedHeader } from '@/navigation/headers/useAnimatedHeader';
import { useAppDispatch } from '@/store/react';
import { CampgroundCategoryCard } from './CampgroundCategoryCard';
import { campgroundCategories } from './categories';
import { HelpLinks } from './HelpLinks';
import { useSubmission } from './submission/SubmissionContext';

const noPlace = {
  address: undefined,
  addressObject: undefined,
  name: undefined,
  latitude: undefined,
  longitude: undefined,
  userLocation: undefined,
};

/** Every way from here leads to another place, so the last one's name and point go. */
function useFreshPlace() {
  const dispatch = useAppDispatch();
  const { setValues } = useFormActions();
  const { startOver } = useSubmission();
  useFocusEffect(
    useCallback(() => {
      dispatch(onMapReset());
      setValues?.(noPlace);
      startOver();
    }, [dispatch, setValues, startOver]),
  );
}

/** The first step: what kind of place to add. */
export function SelectCampgroundCategory() {
  const [onScroll, , onTitleLayout] = useAnimatedHeader({ title: 'Add Camping', leftBack: true });
  useFreshPlace();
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
          <CampgroundCategoryCard key={category} category={category} style={styles.card} />
        ))}
        <HelpLinks />
      </View.Column>
    </ScrollView>
  );
}

const styles = ScaledStyleSheet.create({ card: { marginBottom: '@mediumLarge' } });
