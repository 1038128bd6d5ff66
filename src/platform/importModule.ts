/** For each module the address of its chunk. */
type Paths = Record<string, string> | null;
type ImportModule = (id: number, paths: Paths, name?: string) => Promise<unknown>;

const bundlerImport: ImportModule = require('expo/internal/async-require-module');

const page = globalThis as { sharedCode?: string; __loadBundleAsync?: (path: string) => Promise<void> };

let isSharedCodeThere = false;

/** Lets the browser fetch a script that runs later. */
function fetchAhead(href: string) {
  const link = Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href });
  link.onload = link.onerror = () => link.remove();
  document.head.append(link);
}

/**
 * What stands for `import()` in a browser (metro.config.js).
 *
 * What several later screens share is code that the first screen does without. A release build names it in the page
 * (scripts/build.ts) instead of loading it there. It comes with the first import and runs before anything else that
 * is imported: the bundler takes it for loaded.
 */
const importWithSharedCode: ImportModule = async (id, paths, name) => {
  const chunk = paths?.[id];
  if (chunk) fetchAhead(chunk);
  await page.__loadBundleAsync?.(page.sharedCode as string);
  isSharedCodeThere = true;
  return bundlerImport(id, paths, name);
};

const importModule: ImportModule = (id, paths, name) =>
  page.sharedCode && !isSharedCodeThere
    ? importWithSharedCode(id, paths, name)
    : bundlerImport(id, paths, name);

module.exports = Object.assign(importModule, bundlerImport);
