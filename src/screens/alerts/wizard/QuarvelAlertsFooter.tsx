import { Button, Footer, Text, View } from '@/components';
import { useIsTabNavigation } from '@/screens/campground/details/useNavigationPlace';
import { useOpenMyAlerts } from '../useOpenMyAlerts';
import { useQuarvelAlertsWizardNavigation } from './useQuarvelAlertsWizardNavigation';

interface Props {
  isValid: boolean;
  backButton?: boolean;
  buttonText?: string;
  /** Runs before the wizard goes on, which `false` prevents. */
  onPress?(): unknown;
  /** Leads out of the wizard, to the list of alerts. */
  isLast?: boolean;
  /** Something is being sent: no way on and none back. */
  isBusy?: boolean;
}

export function QuarvelAlertsFooter({ isValid, backButton, buttonText, onPress, isLast, isBusy }: Props) {
  const { stepName, goBack, next } = useQuarvelAlertsWizardNavigation();
  const openMyAlerts = useOpenMyAlerts();
  const aboveTab = useIsTabNavigation();

  const goOn = () => {
    if (isBusy || onPress?.() === false) return;
    // There the answer of the server decides.
    if (stepName === 'QuarvelAlertsConfirmation') return;
    if (isLast) openMyAlerts();
    else next();
  };
  const primary = (
    <Button.Primary
      eventID="press"
      disabled={!isValid}
      loading={isBusy}
      fullWidth={!backButton}
      onPress={goOn}
    >
      <Text.CtaButton fontColor="$colors-baseWhite">
        {buttonText ?? (backButton ? 'Next' : 'Continue')}
      </Text.CtaButton>
    </Button.Primary>
  );
  return (
    <Footer aboveTab={aboveTab}>
      {backButton ? (
        <View.Row justifyContent="space-between" alignItems="center">
          <Button.Unstyled eventID="press" onPress={() => !isBusy && goBack()}>
            <Text.CtaButton>Back</Text.CtaButton>
          </Button.Unstyled>
          {primary}
        </View.Row>
      ) : (
        primary
      )}
    </Footer>
  );
}
