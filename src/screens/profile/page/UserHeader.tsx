import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { Icon, useInsets, View } from '@/components';
import { useIsCurrentUser } from '@/store/session/useIsCurrentUser';
import { useUser } from '../useUser';
import { UserDetails } from './UserDetails';

const LEAST_HEIGHT = 480;

/** On a turned phone the user's details would leave the page no room: there they scroll with it. */
export const useIsHeaderLow = () => useSafeAreaFrame().height < LEAST_HEIGHT;

interface Props {
  canGoBack?: boolean;
  navigation: { goBack(): void };
}

/** Who the profile is about. It stands in the place of the navigation header. */
export function UserHeader({ canGoBack = false, navigation }: Props) {
  const { id } = useUser();
  const isOwn = useIsCurrentUser(id);
  const isLow = useIsHeaderLow();
  const { header } = useInsets();
  if (isLow && !canGoBack) return null;
  return (
    <View.Column backgroundColor="$colors-baseWhite">
      {canGoBack ? (
        <View.Row
          alignItems="flex-end"
          paddingHorizontal="mediumLarge"
          paddingBottom="medium"
          style={{ height: header }}
        >
          <Icon
            icon="chevronLeft"
            eventID="exit_user_profile"
            accessibilityLabel="Back"
            onPress={() => navigation.goBack()}
          />
        </View.Row>
      ) : (
        <View.Column paddingTop="largeXLarge" />
      )}
      {!isLow && <UserDetails />}
      {id && !isOwn && <View.Divider />}
    </View.Column>
  );
}
