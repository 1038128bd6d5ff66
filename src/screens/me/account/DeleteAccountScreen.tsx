import { deleteUser } from '@/actions/session/deleteUser';
import { Button, ScrollView, Text, useInsetsPadding, View } from '@/components';
import { useAnimatedHeader } from '@/navigation/headers';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { CONTACT_EMAIL, FAQS } from '@/services/links';
import { openURL } from '@/services/urls';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppDispatch, useAppSelector } from '@/store/react';

const eventData = { target: 'support' };

const HelpLink = ({ id, label, link }: { id: string; label: string; link: string }) => (
  <Button.Unstyled eventID={id} eventData={eventData} onPress={() => openURL(link)}>
    <Text.CtaButton fontColor="$colors-interactionPrimary">{label}</Text.CtaButton>
  </Button.Unstyled>
);

const NeedHelpFooter = () => (
  <View.Column alignItems="center" marginTop="xLarge" marginBottom="base">
    <Text.Body>Need Some Help?</Text.Body>
    <View.Row justifyContent="center" alignItems="center">
      <HelpLink id="orvo_faqs" label="Visit our FAQs" link={FAQS} />
      <Text.Body>{'\u00a0or\u00a0'}</Text.Body>
      <HelpLink id="orvo_contact_us" label="Contact us." link={CONTACT_EMAIL} />
    </View.Row>
  </View.Column>
);

const address = CONTACT_EMAIL.replace('mailto:', '');

/** Campgrounds would lose their manager, so that is settled with support first. */
const ManagerForm = () => (
  <>
    <Text.SubHeader textAlign="left">Delete Your Account</Text.SubHeader>
    <Text.Markdown>
      {`Your account is actively managing campgrounds. Please contact us at [${address}](${CONTACT_EMAIL}) to deactivate your account.`}
    </Text.Markdown>
    <Button.Primary id="contact_support" onPress={() => openURL(CONTACT_EMAIL)}>
      <Text.CtaButton fontColor="$colors-baseWhite">Contact Support</Text.CtaButton>
    </Button.Primary>
  </>
);

function CamperForm() {
  const dispatch = useAppDispatch();
  const askToDelete = () =>
    dispatch(
      showPrompt({
        title: 'Delete Account',
        description: 'All of your personal data will be deleted. This can’t be undone.\n\nAre you sure?',
        overlayPressDismisses: true,
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: {
          label: 'Yes, Delete',
          fontColor: '$colors-interactionErrorRed',
          action: () => void dispatch(deleteUser()),
        },
      }),
    );
  return (
    <>
      <Text.Title textAlign="left">Are you sure you want to delete your account?</Text.Title>
      <Button.Outline id="delete_account" onPress={askToDelete}>
        <Text.CtaButton fontColor="$colors-interactionErrorRed">Delete Account</Text.CtaButton>
      </Button.Outline>
    </>
  );
}

export function DeleteAccountScreen() {
  useAnimatedHeader({ title: 'Delete Account', leftBack: true });
  const { header } = useInsetsPadding();
  const user = useAppSelector(selectCurrentUser);
  if (!user) return null;
  return (
    <ScrollView contentContainerStyle={{ paddingTop: header }}>
      <View.Column backgroundColor="$colors-baseWhite" padding="mediumLarge" gap="mediumLarge">
        {user.manager ? <ManagerForm /> : <CamperForm />}
        <NeedHelpFooter />
      </View.Column>
    </ScrollView>
  );
}
