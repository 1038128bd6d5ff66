/*
 * Thanks the camper and, once they are signed in, sends the answers that had to wait. Body and
 * footer each read the session: a guest is led to sign in by `next`, a member is offered a review
 * or the way out. The body does the sending as an effect, so a sign-in while it is mounted is
 * enough to trigger it.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Animation, ScaledStyleSheet, View } from '@/components';
import { useNavToEditReview } from '@/screens/review/useNavToEditReview';
import { useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';
import { useFieldReport } from '../useFieldReport';
import { StepButtons } from './StepButtons';
import { BadgeLine, StepBody, StepHeading } from './StepTexts';

/** Sends what had to wait for the sign-in. Of two open thanks only the one in front does. */
function useOwedReport() {
  const { postNetworkReport, postAmenitySelection, fieldReportState } = useFieldReport();
  // `postNetworkReport` sets `hasStoredNetworkDetails`, which turns this false again. That flag
  // keeps the effect from sending twice when its callbacks change, and it covers the amenity
  // answers too.
  const isOwed = useAppSelector(selectIsAuthenticated) && !fieldReportState.hasStoredNetworkDetails;
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isOwed || !isFocused) return;
    // Called without a speed, so the report takes the `computedSpeed` that the test left in the
    // shared state.
    postNetworkReport();
    postAmenitySelection();
  }, [isOwed, isFocused, postNetworkReport, postAmenitySelection]);
}

export function FieldReportSuccess() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  useOwedReport();
  return (
    <>
      <StepHeading>Thanks for contributing!</StepHeading>
      <View style={styles.animation}>
        <Animation name="fieldReportThanks" style={styles.fill} />
      </View>
      {isAuthenticated ? (
        <>
          <BadgeLine badge="Field Report Badge!">You earned a</BadgeLine>
          <StepBody marginTop="base">
            Help other campers by adding a review before leaving the campground.
          </StepBody>
        </>
      ) : (
        <BadgeLine badge="Field Report Badge!">Create an account or sign in to collect your</BadgeLine>
      )}
    </>
  );
}

export function FieldReportSuccessFooter() {
  const { campgroundId, next, exit } = useFieldReport();
  const { navToAddReview } = useNavToEditReview();
  if (!useAppSelector(selectIsAuthenticated))
    return (
      <StepButtons
        primary={{ label: 'Join or Sign In', eventID: 'field_report_join_or_sign_in', onPress: next }}
      />
    );
  // Without a campground id the press does nothing and the flow stays open, as there would be
  // nothing to review.
  const addReview = () => {
    if (!campgroundId) return;
    exit();
    // A browser has to see the flow go first: its way back would else lead through it.
    setTimeout(() => navToAddReview({ campgroundId }), 0);
  };
  return (
    <StepButtons
      primary={{ label: 'Add Review', eventID: 'field_report_add_review', onPress: addReview }}
      plain={{ label: 'Maybe Later', eventID: 'field_report_no_review', onPress: exit }}
    />
  );
}

const styles = ScaledStyleSheet.create({
  animation: { alignSelf: 'center', width: '351@vs', height: '266@vs', top: '-36@vs' },
  fill: { width: '100%', height: '100%' },
});
