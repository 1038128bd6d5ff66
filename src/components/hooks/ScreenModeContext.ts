import { createContext } from 'react';

export type ScreenMode = 'screen' | 'tab' | 'modal';

/** How the screen around a component is presented; headers and their heights follow it. */
export const ScreenModeContext = createContext<ScreenMode>('screen');
