import { lazy, Suspense } from 'react';
import { isProduction } from '@/store/devOverrides/devOverridesSlice';

const DeveloperPanel = lazy(async () => ({ default: (await import('./DeveloperPanel')).DeveloperPanel }));

/** The developer panel; production builds neither show nor load it. */
export const DevActions = () =>
  isProduction() ? null : (
    <Suspense>
      <DeveloperPanel />
    </Suspense>
  );
