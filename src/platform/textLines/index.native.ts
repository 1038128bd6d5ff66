import type { UseLineCount } from './types';

export const useLineCount: UseLineCount = (onCount) =>
  onCount ? { onTextLayout: ({ nativeEvent }) => onCount(nativeEvent.lines.length) } : {};
