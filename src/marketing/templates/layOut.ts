import { isPlainObject } from '@/utils/objects';
import type { MarketingItem, MarketingItems } from '../types';
import { readText } from './fillPlaceholders';

// No real page comes near these. Defaults in defaults make thousands of items of a few lines.
const DEEPEST_LEVEL = 100;
const MOST_ITEMS = 500;
const MOST_CHARACTERS = 50_000;

/** The items that a document draws, each with what it doesn't say itself from the defaults, key by key. */
export function layOut(document: MarketingItems): MarketingItem[] {
  let left = MOST_ITEMS;

  const layOutLevel = ({ items, defaults }: MarketingItems, level: number): MarketingItem[] => {
    if (!Array.isArray(items) || level > DEEPEST_LEVEL) return [];
    const common = isPlainObject(defaults) ? defaults : undefined;
    const drawn: MarketingItem[] = [];
    for (const item of items) {
      if (!isPlainObject(item)) continue;
      if (left === 0) break;
      left -= 1;
      const merged: MarketingItem = { ...common, ...item };
      const { content } = merged;
      drawn.push({
        ...merged,
        content: isPlainObject(content) ? { items: layOutLevel(content, level + 1) } : undefined,
      });
    }
    return drawn;
  };
  return layOutLevel(document, 0);
}

/** Whether all texts together, with the page's values in them, are more than a screen can draw in good time. */
export function isTooLong(items: MarketingItem[], params: object): boolean {
  let left = MOST_CHARACTERS;
  try {
    JSON.stringify(items, (_, value) => {
      left -= readText(value, params).length;
      return left > 0 ? value : undefined;
    });
  } catch {
    // Settings in settings without end.
    return true;
  }
  return left <= 0;
}
