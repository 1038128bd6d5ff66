import { NavigationService } from '@/navigation/NavigationService';
import type { MarketingDisplay } from '../types';

/** The displays that are screens of their own. */
export const fullScreenDisplays: Record<string, MarketingDisplay> = {
  fullScreen: {
    setContent(content) {
      const params = { content, pageID: undefined };
      const isOnTop = NavigationService.getCurrentRoute()?.name === 'Marketing';
      NavigationService[isOnTop ? 'replace' : 'push']('Marketing', { screen: 'Marketing', params });
    },
  },
  fullScreenWithAuth: {
    setContent(content) {
      const params = { content, pageID: undefined };
      NavigationService.push('Marketing', { screen: 'AuthMarketing', params });
    },
  },
};
