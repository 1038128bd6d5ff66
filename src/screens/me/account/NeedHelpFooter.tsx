import { Button, Text, View } from '@/components';
import { CONTACT_EMAIL, FAQS } from '@/services/links';
import { openURL } from '@/services/urls';

const eventData = { target: 'support' };

const HelpLink = ({ id, label, link }: { id: string; label: string; link: string }) => (
  <Button.Unstyled eventID={id} eventData={eventData} onPress={() => openURL(link)}>
    <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
  </Button.Unstyled>
);

export const NeedHelpFooter = () => (
  <View.Column alignItems="center" marginTop="xLarge" marginBottom="base">
    <Text.Body>Need Some Help?</Text.Body>
    <View.Row justifyContent="center" alignItems="center">
      <HelpLink id="orvo_faqs" label="Visit our FAQs" link={FAQS} />
      <Text.Body>{'\u00a0or\u00a0'}</Text.Body>
      <HelpLink id="orvo_contact_us" label="Contact us." link={CONTACT_EMAIL} />
    </View.Row>
  </View.Column>
);
