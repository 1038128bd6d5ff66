import { NavigationService } from '@/navigation/NavigationService';
import { turnOnDebugMode } from '@/services/debugMode';

const flag = { initialShowDriveTimeDrawer: true };

/** Inside the tab its Search screen takes the request, and reads the flag from its own parameters. */
function showDriveTime() {
  const searchTab = NavigationService.getState()?.routes[0].state?.routes[0];
  const current = NavigationService.getCurrentRoute()?.name ?? '';
  const isInTab = current === 'Search' || searchTab?.state?.routeNames?.includes(current);
  NavigationService.navigate('Search', { screen: 'Search', ...(isInTab ? flag : { params: flag }) });
}

// The first start that fits wins.
const tabs: [start: string, show: () => void][] = [
  ['search/drive-time', showDriveTime],
  ['search', () => NavigationService.navigate('Search', { screen: 'Search' })],
  ['alerts', () => NavigationService.navigate('Alerts')],
  ['trips', () => NavigationService.navigate('TripsTab', { screen: 'Trips' })],
  ['profile', () => NavigationService.navigate('Profile')],
  ['tracelamp', turnOnDebugMode],
];

function getOpenTab() {
  const bar = NavigationService.getState()?.routes[0].state;
  // Until the tabs are drawn, the first one is meant.
  return bar?.routes[bar.index ?? 0].name ?? 'Search';
}

/**
 * Shows the tab that a link leads to, while its parameters are still being looked up. Gives a function that tells
 * whether the user has gone to another one since: the link then has come too late.
 */
export function bringTabForward(target: string) {
  tabs.find(([start]) => target.startsWith(start))?.[1]();
  const tab = getOpenTab();
  return () => getOpenTab() !== tab;
}
