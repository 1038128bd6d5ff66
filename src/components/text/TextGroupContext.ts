import { createContext } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface TextGroupOptions {
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
  /** Told how many lines a group fills as long as it is not limited. */
  onLineCount?(lines: number): void;
  testID?: string;
}

/** How the paragraphs and headings of a Markdown text are drawn, each for itself. */
export const TextGroupContext = createContext<TextGroupOptions>({});
