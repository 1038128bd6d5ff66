import { startTransition, useEffect, useState } from 'react';

/** Whether the first frame has been drawn. What waits for it is then drawn without holding up a touch or a scroll. */
export function useIsPainted() {
  const [isPainted, setIsPainted] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => startTransition(() => setIsPainted(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isPainted;
}
