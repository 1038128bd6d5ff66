import { isPlainObject } from '@/utils/objects';
import type { MarketingPage } from '../types';

const isPage = (entry: unknown): entry is MarketingPage =>
  isPlainObject(entry) && typeof entry.id === 'string';

/** The pages of one version of the remote value. What is no page in it is passed over. */
export class Catalogue {
  /** In their order. */
  readonly pages: readonly MarketingPage[];
  readonly variant: unknown;

  constructor(private readonly entries: Record<string, unknown> = {}) {
    this.pages = Object.values(entries).filter(isPage);
    this.variant = isPlainObject(entries._meta) ? entries._meta.variant : undefined;
  }

  /** Entries of every kind. */
  get size() {
    return Object.keys(this.entries).length;
  }

  get(pageID: string): MarketingPage | undefined {
    const entry = Object.hasOwn(this.entries, pageID) ? this.entries[pageID] : undefined;
    return isPage(entry) ? entry : undefined;
  }
}
