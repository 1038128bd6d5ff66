export type { AboveKeyboardProps } from './AboveKeyboard';
export { AboveKeyboard } from './AboveKeyboard';
export type { FlatListScreenProps } from './FlatListScreen';
export { FlatListScreen } from './FlatListScreen';
export type { ScrollViewProps } from './ScrollView';
export { ScrollView } from './ScrollView';
export { useScrollableInsets } from './useScrollableInsets';
