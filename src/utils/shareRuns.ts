/** Lets all who ask for the same thing while it is under way wait for one answer. */
export function shareRuns<Key, Answer>() {
  const runs = new Map<Key, Promise<Answer>>();
  return (key: Key, start: () => Promise<Answer>): Promise<Answer> => {
    const run = runs.get(key) ?? start().finally(() => runs.delete(key));
    runs.set(key, run);
    return run;
  };
}
