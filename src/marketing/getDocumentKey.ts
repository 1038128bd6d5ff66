const keys = new WeakMap<object, number>();
let count = 0;

/** A renderer belongs to one document: as its React key, this gives the next document a new one. */
export function getDocumentKey(content: object): number {
  const key = keys.get(content) ?? ++count;
  keys.set(content, key);
  return key;
}
