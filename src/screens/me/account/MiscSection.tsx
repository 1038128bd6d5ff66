import { logout } from '@/actions/session/logout';
import { Button, Text, View } from '@/components';
import { showPrompt } from '@/navigation/prompt/promptSlice';
import { useAppDispatch } from '@/store/react';
import { DevActions } from '../../developer/DevActions';
import { AppVersion } from '../../help/AppVersion';

/** The way out, and which app this is. */
export function MiscSection() {
  const dispatch = useAppDispatch();
  const askToSignOut = () =>
    dispatch(
      showPrompt({
        title: 'Are you sure you want to sign out?',
        description: 'Offline maps and pending changes will be lost.',
        leftButtonConfig: { label: 'Cancel' },
        rightButtonConfig: { label: 'Sign Out', action: () => void dispatch(logout()) },
      }),
    );
  return (
    <>
      <View.Column alignItems="center" marginBottom="xLarge">
        <Button.Unstyled eventID="sign_out" onPress={askToSignOut}>
          <Text.CtaButton fontColor="$colors-interactionPrimary">Sign Out</Text.CtaButton>
        </Button.Unstyled>
      </View.Column>
      <View.Column marginBottom="largeSmall">
        <AppVersion />
      </View.Column>
      <DevActions />
    </>
  );
}
