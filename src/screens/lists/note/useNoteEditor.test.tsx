import { act, renderHook } from '@testing-library/react';
import { useNoteEditor } from './useNoteEditor';

type Step = 'type' | 'save' | 'remove' | 'close' | 'kept' | 'refused';

/** What the editor writes and hands back; "late" after it has closed. */
async function visit(note: string | null, steps: Step[]) {
  const log: string[] = [];
  let answer = (_isKept: boolean) => {};
  const write = (text: string | null) => {
    log.push(`write ${text}`);
    return new Promise<boolean>((resolve) => {
      answer = resolve;
    });
  };
  const onLost = () => log.push('lost');
  const { result, unmount } = renderHook(() =>
    useNoteEditor({
      note,
      write,
      onLost,
      // Handing back closes the editor.
      onDone(text, hasClosed) {
        log.push(`${hasClosed ? 'late' : 'done'} ${text}`);
        if (!hasClosed) unmount();
      },
    }),
  );
  const run: Record<Step, () => unknown> = {
    type: () => result.current.setText('new'),
    save: () => void result.current.save(),
    remove: () => void result.current.remove(),
    close: unmount,
    kept: () => answer(true),
    refused: () => answer(false),
  };
  for (const step of steps) await act(async () => void run[step]());
  return log;
}

test.each<[story: string, note: string | null, steps: Step[], log: string[]]>([
  ['a saved note is written once', 'old', ['type', 'save', 'save', 'kept'], ['write new', 'done new']],
  ['an unchanged one is not written', 'old', ['save'], ['done old']],
  ['closing an untouched editor does nothing', null, ['close'], []],
  ['closing keeps what was typed', null, ['type', 'close', 'kept'], ['write new', 'late new']],
  [
    'closing while a save runs starts no second one',
    'old',
    ['type', 'save', 'close', 'kept'],
    ['write new', 'late new'],
  ],
  [
    'a deleted note does not come back',
    'old',
    ['type', 'remove', 'close', 'kept'],
    ['write null', 'late null'],
  ],
  [
    'a refused deletion leaves the text to be saved',
    'old',
    ['type', 'remove', 'refused', 'close', 'kept'],
    ['write null', 'write new', 'late new'],
  ],
  [
    'a refused note stays in the editor',
    'old',
    ['type', 'save', 'refused', 'save', 'kept'],
    ['write new', 'write new', 'done new'],
  ],
  [
    'nobody sees a refusal after closing, so it is told',
    'old',
    ['type', 'close', 'refused'],
    ['write new', 'lost'],
  ],
])('%s', async (_, note, steps, log) => {
  expect(await visit(note, steps)).toEqual(log);
});
