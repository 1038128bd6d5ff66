import { IterableService } from './monitors/IterableService';
import { ConnectionToast } from './network/ConnectionToast';

/** What draws nothing but must live inside the navigation container. */
export function Global() {
  return (
    <>
      <IterableService />
      <ConnectionToast />
    </>
  );
}
