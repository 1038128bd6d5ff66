import type { TextInput, TextInputChangeEvent } from 'react-native';

/** Where the caret stands after a change. Phones say it in the event, browsers at the element. */
export function getCaret({ nativeEvent, target }: TextInputChangeEvent): number {
  const { selection, text } = nativeEvent as { selection?: { start: number }; text: string };
  return selection?.start ?? (target as unknown as HTMLInputElement).selectionStart ?? text.length;
}

export function setCaret(input: TextInput | HTMLInputElement | null, at: number) {
  if (!input) return;
  if ('setSelectionRange' in input) input.setSelectionRange(at, at);
  else input.setSelection(at, at);
}
