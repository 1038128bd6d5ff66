import {
  Button,
  Footer,
  Icon,
  readableColumn,
  ScaledStyleSheet,
  Spinner,
  standardsParser,
  Text,
  useInsets,
  View,
} from '@/components';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuthProtectedRoute } from '@/screens/auth/gates/useAuthProtectedRoute';
import { useIsTabNavigation } from '@/screens/campground/details/useNavigationPlace';
import { usePauseScan } from './usePauseScan';

const red = '$colors-interactionErrorRed';

/** Asks before an alert is paused or resumed. */
export function PauseConfirmation() {
  const { scanId = '', isActive = false, type = '' } = useRouteParams<'PauseConfirmation'>();
  const { goBack } = useSafeNavigation();
  const { top } = useInsets();
  const aboveTab = useIsTabNavigation();
  const { isBusy, confirm } = usePauseScan({ scanId, isActive, type });
  const action = isActive ? 'pause' : 'resume';
  return useAuthProtectedRoute(
    <View.Column flex backgroundColor="$colors-baseWhite">
      <View.Column
        paddingHorizontal="mediumLarge"
        style={[readableColumn, { paddingTop: top + standardsParser('medium') }]}
      >
        <View.Row justifyContent="flex-end" marginBottom="mediumLarge">
          <Icon
            icon="close"
            eventID="close_pause_confirmation"
            accessibilityLabel="Close"
            tintColor="$colors-baseBrown"
            onPress={() => goBack()}
          />
        </View.Row>
        <Text.SubHeader textAlign="left" marginBottom="medium">
          {`Are you sure you want to ${action} your Quarvel Alert?`}
        </Text.SubHeader>
        <Text.Body>
          {isActive
            ? 'By pausing your Quarvel Alert, you will no longer get text message alerts if a campsite spot opens up.'
            : 'By resuming your Quarvel Alert, you will get text message alerts if a campsite spot opens up.'}
        </Text.Body>
      </View.Column>
      <Footer aboveTab={aboveTab}>
        <View.Row justifyContent="space-between" alignItems="center">
          <Button.Unstyled eventID="press" onPress={() => goBack()}>
            <Text.CtaButton>Back</Text.CtaButton>
          </Button.Unstyled>
          <Button.Outline eventID="press" onPress={isBusy ? undefined : confirm} style={styles.confirm}>
            <View.Row alignItems="center" gap="base">
              <Text.CtaButton fontColor={red}>Yes, I'm sure</Text.CtaButton>
              {isBusy && <Spinner aria-hidden size={16} color={red} />}
            </View.Row>
          </Button.Outline>
        </View.Row>
      </Footer>
    </View.Column>,
    { screenMode: 'screen', onlyCheckAuth: true },
  );
}

const styles = ScaledStyleSheet.create({ confirm: { borderColor: red } });
