import { useEffect } from 'react';
import { getOperators } from '@/actions/fetch';
import { useBottomSheet } from '@/components/bottomSheet';
import { useFetched } from '@/components/fetched/useFetched';
import { FormBottomAction } from '@/components/form';
import { useComponentDimensions } from '@/components/hooks';
import { ScrollView } from '@/components/scroll';
import { Text } from '@/components/text';
import { readableColumn, ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { SaveOutcome } from '../wizard/save/SaveOutcome';
import { CampgroundTitle } from './CampgroundTitle';
import type { CampgroundCategory } from './categories';
import { campgroundSectionsByCategory } from './sections/campgroundSectionsByCategory';
import { fetchQuestions } from './sections/questions';
import { useIsKept, useSubmission } from './submission/SubmissionContext';
import { FormSection } from './summary/FormSection';
import { useChosenCategory } from './useChosenCategory';
import { useFlowHeader } from './useFlowHeader';

function useChoices() {
  const { load: loadOperators } = useFetched(getOperators());
  const { load: loadQuestions } = useFetched(fetchQuestions);
  useEffect(loadOperators, [loadOperators]);
  useEffect(loadQuestions, [loadQuestions]);
}

const Sections = ({ category }: { category: CampgroundCategory }) =>
  Object.entries(campgroundSectionsByCategory[category]).map(
    ([key, section]) => section && <FormSection key={key} sectionConfig={section} />,
  );

function Outcome() {
  const { clientId } = useSubmission();
  const isKept = useIsKept();
  return (
    <View.Column paddingHorizontal="medium" style={styles.outcome}>
      {/* The gap is there only with an outcome. */}
      <View />
      <SaveOutcome place={{ type: 'campgrounds', clientId }} isKept={isKept} />
    </View.Column>
  );
}

/** All that can be said of the new campground, section by section. */
export function CampgroundForm() {
  useChoices();
  const category = useChosenCategory();
  const [onScroll, , onTitleLayout] = useFlowHeader(category);
  const [bar, onBarLayout] = useComponentDimensions();
  const { dismiss } = useBottomSheet();
  // A browser's or a phone's way back leaves the screen beneath the sheet.
  useEffect(() => dismiss, [dismiss]);
  if (!category) return null;
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite">
      <ScrollView
        isAnimated
        fullWidth
        onScroll={onScroll}
        contentContainerStyle={{ paddingBottom: bar.height }}
      >
        <CampgroundTitle category={category} onLayout={onTitleLayout} />
        <View.Column padding="mediumLarge" style={readableColumn}>
          <Text.Body marginBottom="large">
            Please provide as much information as possible. If you don’t know an answer, select “unsure” or
            leave it blank.
          </Text.Body>
          <Sections category={category} />
        </View.Column>
      </ScrollView>
      <FormBottomAction text="Add Campground" screenID="add_campground_form" onLayout={onBarLayout}>
        <Outcome />
      </FormBottomAction>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ outcome: { ...readableColumn, gap: '@medium' } });
