/*
 * Draws the help rows from a small table and opens the page behind the one pressed. The row for
 * deleting the account shows only where the caller asks for it.
 */
import { Text } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { FAQS, PRIVACY_POLICY, TERMS_OF_USE } from '@/services/links';
import { openURL } from '@/services/urls';

/**
 * The label is also the row's event id and, for the legal pages, the header title, so rewording
 * one changes what analytics receive.
 */
const helpRows = [
  { id: 'contact', label: 'Support', link: FAQS },
  { id: 'terms', label: 'Terms of Use', link: TERMS_OF_USE },
  { id: 'privacy', label: 'Privacy Policy', link: PRIVACY_POLICY },
];

/** The ways out to support and to the legal pages. */
export function HelpCenter({ deleteAccount = false }: { deleteAccount?: boolean }) {
  const navigation = useSafeNavigation();

  // 'contact' goes out through `openURL`; any other id opens inside the app as a legal page. A new
  // row therefore lands there unless it is given its own case.
  const open = ({ id, label, link }: (typeof helpRows)[number]) => {
    if (id === 'contact') openURL(link);
    else navigation.navigate('MagazineView', { type: 'legal', link, headerTitle: label });
  };

  return (
    <>
      <Text.TitleSmall textAlign="left" marginLeft="mediumLarge" marginBottom="base">
        Help
      </Text.TitleSmall>
      {helpRows.map((row) => (
        <TableRow key={row.id} id={row.id} eventID={row.label} includeChevron onPress={() => open(row)}>
          <TableRowLabel>{row.label}</TableRowLabel>
        </TableRow>
      ))}
      {deleteAccount && (
        <TableRow
          id="deleteAccount"
          eventID="Delete Account"
          includeChevron
          onPress={() => navigation.navigate('DeleteAccount')}
        >
          <TableRowLabel>Delete Account</TableRowLabel>
        </TableRow>
      )}
    </>
  );
}
