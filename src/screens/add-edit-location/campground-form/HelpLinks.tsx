import { Button } from '@/components/button';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { CONTACT_EMAIL, FAQS } from '@/services/links';
import { openURL } from '@/services/urls';

const eventData = { target: 'support' };

const Link = ({ label, eventID, address }: { label: string; eventID: string; address: string }) => (
  <Button.Unstyled id={eventID} eventID={eventID} eventData={eventData} onPress={() => void openURL(address)}>
    <Text.CtaAction fontColor="$colors-interactionPrimary">{label}</Text.CtaAction>
  </Button.Unstyled>
);

export const HelpLinks = () => (
  <View.Column alignItems="center">
    <Text.Body textAlign="center">Need Some Help?</Text.Body>
    <View.Row alignItems="center" justifyContent="center">
      <Link label="Visit our FAQs" eventID="orvo_faqs" address={FAQS} />
      <Text.Body> or </Text.Body>
      <Link label="Contact Us" eventID="orvo_contact_us" address={CONTACT_EMAIL} />
    </View.Row>
  </View.Column>
);
