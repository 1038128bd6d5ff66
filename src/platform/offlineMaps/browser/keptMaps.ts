const PREFIX = 'offline-map:';

export const getCacheName = (packName: string) => PREFIX + packName;

// Missing where the page is not served safely.
const storage = (): CacheStorage | undefined => globalThis.caches;

export async function listPackNames(): Promise<string[]> {
  const names = (await storage()?.keys()) ?? [];
  return names.filter((name) => name.startsWith(PREFIX)).map((name) => name.slice(PREFIX.length));
}

let hasPacks = false;

/** Whether looking for kept tiles is worth the while; to be called after each change of the packs. */
export async function countPacks() {
  hasPacks = (await listPackNames()).length > 0;
}

export const areMapsKept = () => hasPacks;

/** The copy of an address that one of the packs holds. */
export async function findKept(url: string): Promise<Response | undefined> {
  return storage()
    ?.match(url)
    .catch(() => undefined);
}
