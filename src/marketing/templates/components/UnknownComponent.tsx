/*
 * Draws the children alone, without the document's style, and reports the component's name to
 * analytics.
 */
import { useEffect } from 'react';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import type { TemplateProps } from './TemplateProps';

export function UnknownComponent({ component, children }: TemplateProps) {
  // Each time it is drawn.
  useEffect(() => AnalyticsService.event('unknown_marketing_component', { name: component }));
  return children;
}
