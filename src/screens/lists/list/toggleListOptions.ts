import type { DraggableListRef } from '@/components/draggableList';
import { AnalyticsService } from '@/services/analytics/AnalyticsService';

const OPEN = 0;
const CLOSED = 1;

// What is reported is where the drawer stood before.
const move = (drawer: DraggableListRef | null, open: number) => {
  AnalyticsService.event('list_toggle_actions', { open });
  drawer?.snapToPoint(open === CLOSED ? OPEN : CLOSED);
};

export const toggleListOptions = (drawer: DraggableListRef | null) =>
  move(drawer, drawer?.currentSnapIndex ?? CLOSED);

/** For the drawer's own controls: a tap on its header has perhaps closed it already, and it must not open again. */
export const closeListOptions = (drawer: DraggableListRef | null) => move(drawer, OPEN);
