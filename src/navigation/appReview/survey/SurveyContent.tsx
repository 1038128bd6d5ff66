import { useState } from 'react';
import { Keyboard } from 'react-native';
import { postNpsSurvey } from '@/actions/write/reports';
import { BoxedInput, Button, ScrollView, Text, useMountEffect, View } from '@/components';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { DeviceService } from '@/services/DeviceService';
import { useAppDispatch } from '@/store/react';
import { isIos } from '@/utils/platform';
import { ScoreScale } from './ScoreScale';

interface Props {
  next(score: number): void;
  setFeedbackInputFocused(isFocused: boolean): void;
}

/** Room between the focused text box and the keyboard. */
const keyboardRoom = { bottomOffset: 130 };

export function SurveyContent({ next, setFeedbackInputFocused }: Props) {
  const dispatch = useAppDispatch();
  const [score, setScore] = useState<number>();
  const [feedback, setFeedback] = useState('');
  const [isSending, setIsSending] = useState(false);
  useMountEffect(() => {
    AnalyticsService.event('nps_survey_shown');
  });

  const submit = async () => {
    if (score === undefined || isSending) return;
    setIsSending(true);
    const survey = {
      responseRating: score,
      responseFeedback: feedback,
      deviceId: DeviceService.getUniqueID(),
    };
    // The answer is thanked for whether or not it arrives.
    await dispatch(postNpsSurvey({ ...survey, type: 'npsSurveys' })).catch(() => {});
    AnalyticsService.event('nps_survey_complete', {
      npsScore: score,
      surveyFeedbackIncluded: feedback !== '',
    });
    setFeedbackInputFocused(false);
    next(score);
  };

  return (
    <ScrollView isAnimated isKeyboardAvoiding keyboardShouldPersistTaps="handled" {...keyboardRoom}>
      <View.Column padding="medium">
        <Text.BodySemiBold marginBottom="medium">
          How likely are you to recommend The Quarvel to a friend or colleague?
        </Text.BodySemiBold>
        <Text.BodySmallItalic fontColor="$colors-baseGray" marginBottom="base">
          Not Likely
        </Text.BodySmallItalic>
        <ScoreScale score={score} disabled={isSending} onChange={setScore} />
        <Text.BodySmallItalic fontColor="$colors-baseGray" textAlign="right" marginTop="base">
          Very Likely
        </Text.BodySmallItalic>
        <Text.BodySemiBold marginTop="medium" marginBottom="base">
          Can you share any specific feedback about your score?
        </Text.BodySemiBold>
        <View.Column marginBottom="medium">
          <BoxedInput
            id="nps_survey_feedback"
            multiline
            numberOfLines={4}
            placeholder="Leave your feedback here"
            isBottomSheetInput
            returnKeyType="send"
            returnKeyLabel="Send"
            submitBehavior="blurAndSubmit"
            value={feedback}
            onChangeText={setFeedback}
            onFocus={() => setFeedbackInputFocused(true)}
            onBlur={() => setFeedbackInputFocused(false)}
            onSubmitEditing={() => {
              Keyboard.dismiss();
              if (isIos) submit();
            }}
          />
        </View.Column>
        <Button.Primary
          fullWidth
          eventID="nps_survey_submit"
          disabled={score === undefined || isSending}
          onPress={submit}
        >
          <Text.CtaButton fontColor="$colors-baseWhite">Send Feedback</Text.CtaButton>
        </Button.Primary>
      </View.Column>
    </ScrollView>
  );
}
