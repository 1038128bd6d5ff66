import {
  Footer,
  Icon,
  ScrollView,
  standardsParser,
  useComponentDimensions,
  useInsetsPadding,
  View,
} from '@/components';
import { useAuthProtectedRoute } from '@/screens/auth/gates/useAuthProtectedRoute';
import {
  FieldReportAmenitySelection,
  FieldReportAmenitySelectionFooter,
} from './steps/FieldReportAmenitySelection';
import { FieldReportConfirmation, FieldReportConfirmationFooter } from './steps/FieldReportConfirmation';
import {
  FieldReportConnectivitySuccess,
  FieldReportConnectivitySuccessFooter,
} from './steps/FieldReportConnectivitySuccess';
import {
  FieldReportConnectivityTest,
  FieldReportConnectivityTestFooter,
} from './steps/FieldReportConnectivityTest';
import { FieldReportIntro, FieldReportIntroFooter } from './steps/FieldReportIntro';
import { FieldReportSuccess, FieldReportSuccessFooter } from './steps/FieldReportSuccess';
import { useFieldReport } from './useFieldReport';

const thanks = [FieldReportSuccess, FieldReportSuccessFooter];
const steps = [
  [FieldReportIntro, FieldReportIntroFooter],
  [FieldReportConfirmation, FieldReportConfirmationFooter],
  [FieldReportConnectivityTest, FieldReportConnectivityTestFooter],
  [FieldReportConnectivitySuccess, FieldReportConnectivitySuccessFooter],
  [FieldReportAmenitySelection, FieldReportAmenitySelectionFooter],
  thanks,
  thanks,
];
/** The thanks that only a signed-in user gets to see. */
const PROTECTED_STEP = 6;

interface Props {
  stepIndex: number;
}

function StepFrame({ stepIndex }: Props) {
  const { exit } = useFieldReport();
  const { top } = useInsetsPadding();
  const [{ height }, onFooterLayout] = useComponentDimensions();
  const [Screen, StepFooter] = steps[stepIndex] ?? steps[0];
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite">
      <View.Row
        justifyContent="flex-end"
        paddingHorizontal="mediumLarge"
        style={{ paddingTop: top + standardsParser('medium', true) }}
      >
        <Icon
          icon="close"
          size="medium"
          eventID="field_report_close"
          accessibilityLabel="Close"
          onPress={() => exit()}
        />
      </View.Row>
      <View.Column flex={1}>
        <ScrollView
          contentContainerStyle={{
            paddingTop: standardsParser('large', true),
            paddingHorizontal: standardsParser('mediumLarge'),
            paddingBottom: height + standardsParser('mediumLarge', true),
          }}
        >
          <Screen />
        </ScrollView>
      </View.Column>
      <Footer onLayout={onFooterLayout}>
        <StepFooter />
      </Footer>
    </View.Column>
  );
}

const ProtectedFrame = (props: Props) =>
  useAuthProtectedRoute(<StepFrame {...props} />, { screenMode: 'modal' });

/** One step with its way out and its buttons. */
export const FieldReportWizard = (props: Props) =>
  props.stepIndex === PROTECTED_STEP ? <ProtectedFrame {...props} /> : <StepFrame {...props} />;
