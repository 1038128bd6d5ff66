import type { BottomTabBarButtonProps } from '@react-navigation/bottom-tabs';
import type { StyleProp, ViewStyle } from 'react-native';
import { useBottomSheet } from '@/components/bottomSheet';
import { useOfflineGuardedCallback } from '@/components/offlineGuard';
import { EventedTouchableOpacity } from '@/components/touchable';
import { reviewSearch } from '@/map/autocomplete/campgroundSearch';
import { NavigationService } from '@/navigation/NavigationService';
import type { RouteName } from '@/navigation/RouteParams';
import { useNavigateToAddEditLocation } from '@/screens/add-edit-location/useNavigateToAddEditLocation';
import { AddBottomSheetContent } from './AddBottomSheetContent';
import { useTabClick } from './useTabClick';

/** The campground is picked first, on the Search tab, which may not have been opened yet. */
function openReviewSearch() {
  NavigationService.navigate('Root', {
    screen: 'Search',
    params: { screen: 'AutocompleteScreen', initial: false, params: reviewSearch },
  });
}

/** The Add tab's button. It opens a sheet of choices and never becomes the shown tab. */
export function AddBottomSheet({ children, style, ...props }: BottomTabBarButtonProps) {
  const sheet = useBottomSheet();
  const reportClick = useTabClick();
  const openAddEditLocation = useNavigateToAddEditLocation('Root');
  const handleNavigation = useOfflineGuardedCallback(
    (route: RouteName) => {
      sheet.dismiss();
      if (route === 'AddEditLocation') return openAddEditLocation({ mode: 'add' });
      if (route === 'Search') return openReviewSearch();
      NavigationService.navigate(route);
    },
    { showGenericOfflineNotice: true, audience: { offlineUser: true } },
  );

  const onPress = () => {
    sheet.show({
      content: () => <AddBottomSheetContent handleNavigation={handleNavigation} onClose={sheet.dismiss} />,
      handle: false,
      backdrop: true,
    });
    reportClick({ clickLabel: 'Add', buttonName: 'Add', iconName: 'Plus' });
  };

  return (
    <EventedTouchableOpacity
      testID="add_tab_item"
      eventID="add_bottom_sheet_button"
      accessibilityLabel={props['aria-label']}
      onPress={onPress}
      style={[style as StyleProp<ViewStyle>, { flex: 1 }]}
    >
      {children}
    </EventedTouchableOpacity>
  );
}
