const MAX_DEPTH = 8;
const MAX_MEMBERS = 2000;

/**
 * A plain copy that any SDK can serialise. Cycles, throwing getters and toJSON methods of foreign records
 * neither throw nor hang; members without a JSON form (functions, symbols, undefined) are left out.
 */
export function safeCopy<T>(value: T): T {
  const ancestors = new Set<object>();
  let members = 0;

  function copyObject(source: object, depth: number): unknown {
    if (ancestors.has(source)) return '[circular]';
    if (depth >= MAX_DEPTH) return '[truncated]';
    ancestors.add(source);
    try {
      if (source instanceof Date) return Number.isNaN(source.getTime()) ? null : source.toISOString();
      if (Array.isArray(source)) return copyList(source, depth);
      // An error's own fields are not enumerable.
      const copy: Record<string, unknown> =
        source instanceof Error ? { name: source.name, message: source.message } : {};
      for (const key of Object.keys(source)) {
        if (++members > MAX_MEMBERS) break;
        const member = copyMember(source as Record<string, unknown>, key, depth);
        if (member !== undefined) define(copy, key, member);
      }
      return copy;
    } catch {
      return '[unreadable]';
    } finally {
      ancestors.delete(source);
    }
  }

  function copyList(source: unknown[], depth: number): unknown[] {
    const copy: unknown[] = [];
    for (let i = 0; i < source.length && ++members <= MAX_MEMBERS; i++) {
      copy.push(copyValue(source[i], depth + 1) ?? null);
    }
    return copy;
  }

  function copyMember(source: Record<string, unknown>, key: string, depth: number): unknown {
    try {
      return copyValue(source[key], depth + 1);
    } catch {
      return '[unreadable]';
    }
  }

  function copyValue(source: unknown, depth: number): unknown {
    if (typeof source === 'function' || typeof source === 'symbol') return undefined;
    if (typeof source === 'bigint') return source.toString();
    if (typeof source !== 'object' || source === null) return source;
    return copyObject(source, depth);
  }

  return copyValue(value, 0) as T;
}

// Plain assignment to "__proto__" would change the copy's prototype.
function define(target: object, key: string, value: unknown) {
  Object.defineProperty(target, key, { value, enumerable: true, configurable: true, writable: true });
}
