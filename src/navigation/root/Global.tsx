import { BookingMonitor } from './monitors/BookingMonitor';
import { IterableService } from './monitors/IterableService';

/** What draws nothing but must live inside the navigation container. */
export function Global() {
  return (
    <>
      <BookingMonitor />
      <IterableService />
    </>
  );
}
