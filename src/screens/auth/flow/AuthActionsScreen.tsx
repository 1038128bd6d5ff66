import { BottomSheetProvider } from '@/components/bottomSheet';
import { AuthActionStack, type AuthActionStackProps } from './AuthActionStack';

/** The sign-in flow with a bottom sheet of its own: what the route "AuthActions" shows, and what the gates draw. */
export function AuthActionsScreen({
  screenMode,
  referralScreen,
  onlyCheckAuth,
  entryMethod,
}: AuthActionStackProps) {
  return (
    <BottomSheetProvider>
      <AuthActionStack
        screenMode={screenMode}
        referralScreen={referralScreen}
        onlyCheckAuth={onlyCheckAuth}
        entryMethod={entryMethod}
      />
    </BottomSheetProvider>
  );
}
