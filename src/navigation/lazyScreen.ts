import { type ComponentType, type FunctionComponent, lazy } from 'react';

/** A screen whose code loads when it first opens: `lazyScreen(() => import('./Page'), 'Page')`. */
export function lazyScreen<Name extends string>(
  load: () => Promise<{ [N in Name]: ComponentType }>,
  name: Name,
) {
  const screen = lazy<ComponentType>(async () => ({ default: (await load())[name] }));
  return screen as unknown as FunctionComponent;
}
