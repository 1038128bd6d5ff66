import { createContext } from 'react';

/** Which navigator a screen lives in: the root stack or the modal stack. */
export const StackTypeContext = createContext<'root' | 'native'>('root');
