import type { ParamsFor } from './RouteParams';

/**
 * What going to `Root` takes to show a screen of the Profile tab. `Me` is the name of the tab, of the screen in it and
 * of one of its top tabs, so only the whole way from the root is clear: `navigate('Root', inMe({ screen: 'Account' }))`.
 */
export const inMe = (screen: ParamsFor<'Me'>): ParamsFor<'Root'> => ({
  screen: 'Me',
  params: { screen: 'Me', params: screen },
});

/** The same for one of the top tabs. */
export const inMeTabs = (tab: ParamsFor<'MeTabs'>) => inMe({ screen: 'MeTabs', params: tab });
