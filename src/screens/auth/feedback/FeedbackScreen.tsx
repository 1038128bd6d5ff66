import { Footer, Text, useComponentDimensions, useGuardedCallback, View } from '@/components';
import { Form, FormButton, FormContainer, FormHeaderTypes, FormInput } from '@/components/form';
import { FEEDBACK_VALIDATIONS } from '@/components/form/validation/ruleSets';
import { Logo } from '@/navigation/Logo';
import { useNotice } from '@/navigation/toast/useNotice';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

/** What a user thinks of the app. It goes to analytics only. */
export function FeedbackScreen() {
  const navigation = useSafeNavigation();
  const showNotice = useNotice();
  const [footer, onFooterLayout] = useComponentDimensions();

  const send = useGuardedCallback(
    ({ feedback }: { feedback: string }) => {
      AnalyticsService.event('user_feedback', { feedback });
      navigation.goBack();
      showNotice('Thanks! Your feedback is valued.');
    },
    [navigation, showNotice],
  );

  return (
    <Form validations={FEEDBACK_VALIDATIONS} headerType={FormHeaderTypes.AnimatedModal} onSubmit={send}>
      <FormContainer
        headerTitle="Feedback"
        topInset="header"
        contentContainerStyle={{ paddingBottom: footer.height }}
      >
        <View.Column alignItems="center" marginVertical="mediumLarge">
          <Logo type="brownText" />
        </View.Column>
        <Text.Body textAlign="center" marginBottom="mediumLarge">
          Thank you for deciding to leave feedback on our app. The more details you can provide the better.
        </Text.Body>
        <FormInput
          id="feedback"
          label="Feedback"
          placeholder="Share your thoughts"
          multiline
          autoFocus
          autoCapitalize="sentences"
        />
      </FormContainer>
      <Footer onLayout={onFooterLayout}>
        <FormButton label="Submit" id="feedbackSubmit" eventID="submit_feedback" />
      </Footer>
    </Form>
  );
}
