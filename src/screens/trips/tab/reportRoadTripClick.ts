import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { roadTripClickEvent } from '@/services/analytics/eventNames';

export const reportRoadTripClick = (
  buttonName: string,
  clickLabel: string = buttonName,
  pageName = 'Trips Screen Bottom Nav',
) => AnalyticsService.event(roadTripClickEvent, { buttonName, clickLabel, pageName });
