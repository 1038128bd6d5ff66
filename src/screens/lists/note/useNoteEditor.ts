import { useRef, useState } from 'react';
import { useGuardedCallback } from '@/components';
import { useScreenClosingTransition } from '@/navigation/useScreenClosingTransition';

export interface NoteEditorOptions {
  note?: string | null;
  /** Writes the note, or with null none, and tells whether it is kept. */
  write(note: string | null): Promise<boolean>;
  /** What the note is now. The editor may have closed by itself before the answer came. */
  onDone(note: string | null, hasClosed: boolean): void;
  /** Nobody sees the editor any more, and the note was not kept. */
  onLost(note: string | null): void;
}

/** The text of a note and its way into the record: by a button, or by closing the editor. Each visit writes once. */
export function useNoteEditor({ note, write, onDone, onLost }: NoteEditorOptions) {
  const initialText = note ?? '';
  const [text, setText] = useState(initialText);
  const [isWriting, setIsWriting] = useState(false);
  const stage = useRef<'open' | 'writing' | 'done'>('open');
  const hasClosed = useRef(false);

  const commit = useGuardedCallback(
    async (newNote: string | null) => {
      if (stage.current !== 'open') return;
      stage.current = 'writing';
      setIsWriting(true);
      const isKept = await write(newNote);
      // Before the editor is closed, which would save once more.
      stage.current = isKept ? 'done' : 'open';
      setIsWriting(false);
      if (isKept) onDone(newNote, hasClosed.current);
      else if (hasClosed.current) onLost(newNote);
    },
    [write, onDone, onLost],
  );
  const hasChanged = text !== initialText;

  useScreenClosingTransition(() => {
    hasClosed.current = true;
    if (hasChanged) commit(text);
  });
  return {
    text,
    setText,
    isWriting,
    save: () => (hasChanged ? commit(text) : onDone(text, false)),
    remove: () => commit(null),
  };
}
