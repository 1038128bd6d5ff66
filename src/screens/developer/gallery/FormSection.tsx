import { Button, Text } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { Section } from './Section';

export function FormSection() {
  const navigation = useSafeNavigation();
  return (
    <Section title="Forms">
      <Button.Outline id="gallery_form" fullWidth onPress={() => navigation.navigate('FormGallery')}>
        <Text.CtaButton fontColor="$colors-interactionPrimary">Every form field</Text.CtaButton>
      </Button.Outline>
    </Section>
  );
}
