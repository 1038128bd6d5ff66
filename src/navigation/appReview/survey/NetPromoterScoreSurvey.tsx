import { useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Icon, ScaledStyleSheet, View, verticalScale } from '@/components';
import { SurveyContent } from './SurveyContent';
import { ThankYouNegative } from './ThankYouNegative';

/** How likely the user is to recommend the app, from 0 to 10, and why. */
export function NetPromoterScoreSurvey({ close }: { close(): void }) {
  const [step, setStep] = useState<'survey' | 'thankYou'>('survey');
  const [isInputFocused, setIsInputFocused] = useState(false);
  const paddingTop = verticalScale(isInputFocused ? 48 : 24);
  const stripStyle = useAnimatedStyle(
    () => ({ paddingTop: withTiming(paddingTop, { duration: 100 }) }),
    [paddingTop],
  );
  return (
    <View.Column flex>
      <Animated.View style={[styles.strip, stripStyle]}>
        <Icon
          icon="close"
          size="mediumSmall"
          tintColor="$colors-baseBlack"
          testID="nps_survey_close_button"
          eventID="nps_survey_close_button"
          onPress={close}
        />
      </Animated.View>
      {step === 'survey' ? (
        // What the scroll view paints behind itself would square the sheet's corners.
        <View>
          <SurveyContent next={() => setStep('thankYou')} setFeedbackInputFocused={setIsInputFocused} />
        </View>
      ) : (
        <ThankYouNegative close={close} />
      )}
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({
  strip: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    marginHorizontal: '16@vs',
    backgroundColor: '$colors-baseWhite',
    zIndex: 1,
  },
});
