import { shallowEqual } from 'react-redux';

export type Joined<M, Meta> = M & { meta: Meta };

function isSameMeta(a: object, b: object): boolean {
  const before = Object.entries(a);
  return before.every(([name, value]) => {
    const next = (b as Record<string, unknown>)[name];
    return value === next || (Array.isArray(value) && Array.isArray(next) && shallowEqual(value, next));
  });
}

/**
 * Joins each model with its related ones. A joined copy is made anew only when something in it changed, so
 * that one fetched review does not redraw all others.
 */
export function makeJoin<M extends object, Meta extends object>() {
  type Entry = { model: M; joined: Joined<M, Meta> };
  let entries = new Map<string, Entry>();
  let result: Record<string, Joined<M, Meta>> | undefined;

  return (models: Record<string, M> | undefined, getMeta: (model: M) => Meta) => {
    if (!models) return undefined;
    const next = new Map<string, Entry>();
    let isSame = result !== undefined;
    for (const id in models) {
      const model = models[id];
      const meta = getMeta(model);
      let entry = entries.get(id);
      if (!entry || entry.model !== model || !isSameMeta(entry.joined.meta, meta)) {
        entry = { model, joined: { ...model, meta } };
        isSame = false;
      }
      next.set(id, entry);
    }
    if (!isSame || next.size !== entries.size) {
      result = Object.fromEntries([...next].map(([id, { joined }]) => [id, joined]));
    }
    entries = next;
    return result;
  };
}
