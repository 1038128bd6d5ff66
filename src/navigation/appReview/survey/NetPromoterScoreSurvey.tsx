import { useState } from 'react';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Button, Icon, Image, ScaledStyleSheet, Text, View, verticalScale } from '@/components';
import { SurveyContent } from './SurveyContent';

const message =
  'We truly appreciate your input, and your suggestions play a major role in helping The Quarvel become more useful for more campers like you.';

function ThankYouNegative({ close }: { close(): void }) {
  return (
    <View.Column alignItems="center" margin="mediumLarge">
      <Image
        uri="illustration_campsite_at_night"
        width={300}
        height={170}
        scaleVertically
        resizeMode="contain"
      />
      <Text.Title marginVertical="medium">Thanks for your feedback!</Text.Title>
      <Text.Body textAlign="center" marginBottom="mediumLarge">
        {message}
      </Text.Body>
      <Button.Primary fullWidth eventID="nps_survey_done" onPress={close}>
        <Text.CtaButton fontColor="$colors-baseWhite">Done</Text.CtaButton>
      </Button.Primary>
    </View.Column>
  );
}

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
