type LoadChunk = (path: string) => Promise<void>;

/**
 * What several later screens share is code that the first screen does without. A release build names it in the
 * page (scripts/build.ts) instead of loading it there: it comes with the first chunk that is asked for.
 */
export function loadSharedCodeWithChunks() {
  const page = globalThis as { sharedCode?: string; __loadBundleAsync?: LoadChunk };
  const { sharedCode, __loadBundleAsync: loadChunk } = page;
  if (!sharedCode || !loadChunk) return;
  page.__loadBundleAsync = async (path) => {
    await Promise.all([loadChunk(sharedCode), loadChunk(path)]);
  };
}
