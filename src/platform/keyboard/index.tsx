import type { PropsWithChildren } from 'react';
import { ScrollView } from 'react-native';

/** Browsers bring a focused field into view by themselves. */
export const KeyboardAwareScrollView = ScrollView;
export const KeyboardProvider = ({ children }: PropsWithChildren) => children;
