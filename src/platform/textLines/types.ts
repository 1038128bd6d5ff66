import type { TextProps } from 'react-native';

/** Gives the properties for a text that make it tell how many lines it fills, each time it is laid out. */
export type UseLineCount = (onCount: ((lines: number) => void) | undefined) => TextProps;
