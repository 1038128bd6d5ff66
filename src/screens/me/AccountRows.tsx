import { logout } from '@/actions/session/logout';
import { Text, useOfflineGuardedCallback } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAppDispatch, useAppSelector } from '@/store/react';
import { selectIsAuthenticated } from '@/store/session/sessionSelectors';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

interface Row {
  label: string;
  onPress(): unknown;
}

/** The ways into the account: signing in, or changing it. */
export function AccountRows() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const dispatch = useAppDispatch();
  const navigation = useSafeNavigation();
  const open = useOfflineGuardedCallback(
    (route: 'EditProfile' | 'ChangePassword') => navigation.navigate(route),
    onlineOnly,
  );

  const rows: Row[] = isAuthenticated
    ? [
        { label: 'Edit Profile', onPress: () => open('EditProfile') },
        { label: 'Change Password', onPress: () => open('ChangePassword') },
        { label: 'Sign Out', onPress: () => dispatch(logout()) },
      ]
    : [{ label: 'Sign In or Join', onPress: () => navigation.navigate('AuthActions') }];
  return (
    <>
      <Text.TitleSmall textAlign="left" marginLeft="mediumLarge" marginBottom="base">
        Account
      </Text.TitleSmall>
      {rows.map(({ label, onPress }) => (
        <TableRow key={label} id={label} eventID={label} includeChevron onPress={onPress}>
          <TableRowLabel>{label}</TableRowLabel>
        </TableRow>
      ))}
    </>
  );
}
