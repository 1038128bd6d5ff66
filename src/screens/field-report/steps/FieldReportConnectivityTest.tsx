/*
 * Shows the speed test step and the button that starts it. Body and footer are separate components
 * that meet in the flow's shared `testState`: the footer's press sets it going, and the body swaps
 * its picture for the animation and moves on when it becomes COMPLETE.
 */
import { useEffect, useRef } from 'react';
import { Animation, ScaledStyleSheet, View } from '@/components';
import { FIELD_REPORT_COVER_HEIGHT, FIELD_REPORT_COVER_WIDTH } from '../constants';
import { SpeedTestState, setTestState } from '../fieldReportState';
import { useConnectivityTest } from '../useConnectivityTest';
import { useFieldReport } from '../useFieldReport';
import { StepButtons } from './StepButtons';
import { StepCover } from './StepCover';
import { StepBody, StepHeading } from './StepTexts';

export function FieldReportConnectivityTest() {
  const { next, fieldReportState, fieldReportDispatch } = useFieldReport();
  const { testState } = fieldReportState;

  // The state that a new step finds is that of an earlier test.
  const isFound = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves on once for each completed test
  useEffect(() => {
    // The first run must not look at the state. After a finished earlier test it would read
    // COMPLETE and call `next` before the camper had pressed anything.
    if (isFound.current) fieldReportDispatch(setTestState());
    else if (testState === SpeedTestState.COMPLETE) next();
    // Cleared after the check, so that just the run on mounting counts as found and later changes
    // belong to this test.
    isFound.current = false;
  }, [testState]);

  return (
    <>
      <StepHeading>Help other campers stay connected.</StepHeading>
      <StepBody>
        A quick speed test helps other campers know they can stay connected at this campground.
      </StepBody>
      {testState === SpeedTestState.NOT_STARTED ? (
        <StepCover name="field_report_test" />
      ) : (
        <View style={styles.animation}>
          <Animation name="fieldReportTest" loop style={styles.fill} />
        </View>
      )}
      <StepBody>
        This is like testing your wifi speed at home. It will take less than a minute to complete.
      </StepBody>
    </>
  );
}

export function FieldReportConnectivityTestFooter() {
  const { fieldReportState } = useFieldReport();
  const startTest = useConnectivityTest();
  return (
    <StepButtons
      primary={{
        label: 'Start Test',
        eventID: 'field_report_connectivity_test_started',
        loading: fieldReportState.testState === SpeedTestState.STARTED,
        onPress: startTest,
      }}
    />
  );
}

/**
 * The animation takes nine tenths of the cover's size: a cover width of 300 would give '270@vs'.
 */
const styles = ScaledStyleSheet.create({
  animation: {
    alignSelf: 'center',
    width: `${FIELD_REPORT_COVER_WIDTH * 0.9}@vs`,
    height: `${FIELD_REPORT_COVER_HEIGHT * 0.9}@vs`,
    marginTop: '@medium',
    marginBottom: '@base',
  },
  fill: { width: '100%', height: '100%' },
});
