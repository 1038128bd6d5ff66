import { createContext } from 'react';

/** Whether what is drawn here lies in an area that takes drags, such as a draggable list. */
export const GestureArea = createContext(false);
