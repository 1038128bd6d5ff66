import { isPlainObject } from '@/utils/objects';
import type { MarketingPage } from '../types';

/** Which messages trigger which pages, and how often they have been sent since the catalogue was loaded. */
export class PageTriggers {
  private readonly pageIDs = new Map<string, string[]>();
  private readonly counts = new Map<string, number>();

  add(message: string, pageID: string) {
    this.pageIDs.set(message, [...(this.pageIDs.get(message) ?? []), pageID]);
  }

  /** False for a page that needs no message. */
  addPage({ id, event, requiredEvents }: MarketingPage): boolean {
    const required = isPlainObject(requiredEvents) ? Object.keys(requiredEvents) : undefined;
    for (const message of event ? [event] : (required ?? [])) this.add(message, id);
    for (const message of required ?? []) this.counts.set(message, 0);
    return Boolean(event || required);
  }

  count(message: string) {
    const count = this.counts.get(message);
    if (count !== undefined) this.counts.set(message, count + 1);
  }

  getPageIDs = (message: string): readonly string[] => this.pageIDs.get(message) ?? [];

  hasCounted = ({ requiredEvents }: MarketingPage): boolean =>
    Object.entries(requiredEvents ?? {}).every(
      ([message, minimum]) => (this.counts.get(message) ?? 0) >= minimum,
    );
}
