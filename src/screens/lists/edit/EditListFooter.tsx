import { Button, Footer, type FooterProps, Text, View } from '@/components';
import { FormButton } from '@/components/form';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

export function EditListFooter(props: Pick<FooterProps, 'applyFooterStyle' | 'onLayout'>) {
  const navigation = useSafeNavigation();
  return (
    <Footer {...props}>
      <View.Row alignItems="center" justifyContent="space-between">
        <Button.Unstyled eventID="list_edit_cancel" onPress={() => navigation.goBack()}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">Cancel</Text.CtaButton>
        </Button.Unstyled>
        <FormButton id="editList" eventID="list_edit_save" label="Save" />
      </View.Row>
    </Footer>
  );
}
