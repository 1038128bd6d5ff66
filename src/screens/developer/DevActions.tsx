/*
 * Shows a table row that leads to the developer tools, or nothing when isProduction() holds.
 */
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { isProduction } from '@/store/devOverrides/devOverridesSlice';

/** The way to the developer tools; production builds have none. */
export function DevActions() {
  const navigation = useSafeNavigation();
  // Stands after the hook, because React needs the same hooks to run on each render whatever the
  // answer here.
  if (isProduction()) return null;
  return (
    <TableRow
      id="developerTools"
      eventID="Developer Tools"
      includeChevron
      onPress={() => navigation.navigate('DeveloperTools')}
    >
      <TableRowLabel>Developer Tools</TableRowLabel>
    </TableRow>
  );
}
