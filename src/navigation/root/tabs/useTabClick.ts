import { useCallback } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { appNavigationClickEvent, blanketAppClick } from '@/services/analytics/eventNames';
import { useAppStore } from '@/store/react';
import { selectActiveScreen } from '@/store/ui/uiSelectors';
import { startCase } from '@/utils/words';

export interface TabClick {
  clickLabel: string;
  buttonName: string;
  iconName: string;
}

/** Reports a press of the tab bar, also of the tab in front. */
export function useTabClick() {
  const store = useAppStore();
  return useCallback(
    ({ clickLabel, buttonName, iconName }: TabClick) => {
      const screen = selectActiveScreen(store.getState());
      AnalyticsService.event(blanketAppClick, {
        screenName: screen ? startCase(screen) : undefined,
        routePath: screen,
        clickLabel,
        clickType: 'navigation',
      });
      AnalyticsService.event(appNavigationClickEvent, { buttonName, iconName });
    },
    [store],
  );
}
