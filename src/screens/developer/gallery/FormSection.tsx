/*
 * Offers two full-width buttons that lead to the form screen and the list screen. The names passed
 * to navigate are keys of developerRoutes, so a route renamed there has to be renamed here too.
 */
import { Button, Text } from '@/components';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { Section } from './Section';

export function FormSection() {
  const navigation = useSafeNavigation();
  return (
    <Section title="Forms and lists">
      <Button.Outline id="gallery_form" fullWidth onPress={() => navigation.navigate('FormGallery')}>
        <Text.CtaButton fontColor="$colors-interactionPrimary">Every form field</Text.CtaButton>
      </Button.Outline>
      <Button.Outline id="gallery_list" fullWidth onPress={() => navigation.navigate('ListGallery')}>
        <Text.CtaButton fontColor="$colors-interactionPrimary">Fetched lists</Text.CtaButton>
      </Button.Outline>
    </Section>
  );
}
