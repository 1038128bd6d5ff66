import type { DraggableListRef } from '@/components/draggableList';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

const OPEN = 0;
const CLOSED = 1;

/** Opens or closes the drawer. What is reported is where it stood before. */
export function toggleListOptions(drawer: DraggableListRef | null) {
  if (!drawer) return;
  const open = drawer.currentSnapIndex;
  AnalyticsService.event('list_toggle_actions', { open });
  drawer.snapToPoint(open === CLOSED ? OPEN : CLOSED);
}
