import { Suspense, useEffect, useState } from 'react';
import { lazyComponent } from '@/components/lazyComponent';
import { firstDrawing } from '@/utils/firstDrawing';

const MapPackMonitor = lazyComponent(() => import('@/offline/maps/MapPackMonitor'), 'MapPackMonitor');

/** Downloads of map areas go on as long as the main screens exist. The first screen comes first. */
export function MapDownloads() {
  const [isStarted, setIsStarted] = useState(false);
  useEffect(() => void firstDrawing.then(() => setIsStarted(true)), []);
  return <Suspense fallback={null}>{isStarted && <MapPackMonitor />}</Suspense>;
}
