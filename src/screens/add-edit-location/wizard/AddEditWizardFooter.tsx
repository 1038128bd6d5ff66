import { useEffect } from 'react';
import { Button, Footer, Text, useComponentDimensions, View } from '@/components';
import { FormButton } from '@/components/form';
import { useAddEditWizardNavigation } from './useAddEditWizardNavigation';

interface Props {
  isValid?: boolean;
  buttonText?: string;
  backButton?: boolean;
  showNextButton?: boolean;
  /** The button submits the form around the footer. */
  isForm?: boolean;
  onPress?(): unknown;
  /** Takes the place of `onPress`. */
  nextCallback?(): unknown;
  /** Takes the place of the step back. */
  backCallback?(): unknown;
  /** Told so that the step can keep its end clear of the footer. */
  getFooterHeight?(height: number): void;
}

/** The bar at the bottom of a step. */
export function AddEditWizardFooter({
  isValid = true,
  backButton = false,
  buttonText = backButton ? 'Next' : 'Continue',
  showNextButton = true,
  isForm = false,
  onPress,
  nextCallback = onPress,
  backCallback,
  getFooterHeight,
}: Props) {
  const { goBack } = useAddEditWizardNavigation();
  const [{ height }, onLayout] = useComponentDimensions();
  useEffect(() => getFooterHeight?.(height), [getFooterHeight, height]);

  const next = showNextButton && (
    <Button.Primary
      eventID="press"
      disabled={!isValid}
      fullWidth={!backButton}
      onPress={() => nextCallback?.()}
    >
      <Text.CtaButton fontColor="$colors-baseWhite">{buttonText}</Text.CtaButton>
    </Button.Primary>
  );
  return (
    <Footer onLayout={onLayout}>
      {backButton ? (
        <View.Row justifyContent="space-between" alignItems="center">
          <Button.Unstyled eventID="press" onPress={() => (backCallback ?? goBack)()}>
            <Text.CtaButton>Back</Text.CtaButton>
          </Button.Unstyled>
          {isForm ? (
            <FormButton id="save" eventID="add_campground" label={buttonText} disabled={!isValid} />
          ) : (
            next
          )}
        </View.Row>
      ) : (
        next
      )}
    </Footer>
  );
}
