import { Suspense } from 'react';
import { lazyComponent } from '@/components/lazyComponent';
import { isProduction } from '@/store/devOverrides/devOverridesSlice';

const DeveloperPanel = isProduction()
  ? () => null
  : lazyComponent(() => import('./DeveloperPanel'), 'DeveloperPanel');

/** The developer panel; production builds neither show nor load it. */
export const DevActions = () =>
  isProduction() ? null : (
    <Suspense>
      <DeveloperPanel />
    </Suspense>
  );
