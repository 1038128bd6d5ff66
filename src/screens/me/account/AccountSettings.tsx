import { Text, useOfflineGuardedCallback, View } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

const onlineOnly = { showGenericOfflineNotice: true, audience: { offlineUser: true } };

const rows = [
  { label: 'Edit Profile', id: 'settingsEditProfile', route: 'EditProfile' },
  { label: 'Change Password', id: 'settingsChangePasswordButton', route: 'ChangePassword' },
] as const;

export function AccountSettings() {
  const navigation = useSafeNavigation();
  const open = useOfflineGuardedCallback(
    (route: (typeof rows)[number]['route']) => navigation.navigate(route),
    onlineOnly,
  );
  return (
    <View.Column marginBottom="xLarge">
      <Text.TitleSmall textAlign="left" marginLeft="mediumLarge" marginBottom="base">
        Account Settings
      </Text.TitleSmall>
      {rows.map(({ label, id, route }) => (
        <TableRow key={id} id={id} eventID={label} includeChevron onPress={() => open(route)}>
          <TableRowLabel>{label}</TableRowLabel>
        </TableRow>
      ))}
    </View.Column>
  );
}
