import Mustache from 'mustache';
import { isDictionary } from '@/utils/guards';

// The library's own escaping also touches "=" and "'", and links would not come out as they went in.
const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  '/': '&#x2F;',
};
const characters = Object.fromEntries(Object.entries(entities).map(([plain, entity]) => [entity, plain]));

const escapeText = (value: unknown) => String(value).replace(/[&<>"/]/g, (plain) => entities[plain]);
const escapeJsonText = (value: unknown) => JSON.stringify(escapeText(value)).slice(1, -1);

/** Undoes what an escaped placeholder did to its value. */
export const decodeEntities = (text: string): string =>
  text.replace(/&(?:amp|lt|gt|quot|#x2F);/g, (entity) => characters[entity]);

const ownValue = (value: unknown, name: string): unknown =>
  (isDictionary(value) || Array.isArray(value)) && Object.hasOwn(value, name)
    ? (value as Record<string, unknown>)[name]
    : undefined;

/** Finds what the data itself holds: nothing inherited, and nothing is called. */
class OwnValues extends Mustache.Context {
  override push(view: unknown): OwnValues {
    return new OwnValues(view, this);
  }

  override lookup(name: string): unknown {
    if (name === '.') return this.view;
    const path = name.split('.');
    const found = path.reduce(ownValue, this.view);
    return found === undefined ? this.parent?.lookup(name) : found;
  }
}

const SECTION_LIMIT = 1000;
const MOST_INSERTED = 100_000;

/** Repeated parts inside repeated parts could go on for ever, and so could a long value in many places. */
class BoundedWriter extends Mustache.Writer {
  private sections = 0;
  private inserted = 0;

  override renderTokens(...args: Parameters<Mustache.Writer['renderTokens']>): string {
    this.sections += 1;
    if (this.sections > SECTION_LIMIT) throw new Error('The template repeats too much');
    return super.renderTokens(...args);
  }

  override escapedValue(...args: Parameters<Mustache.Writer['escapedValue']>): string {
    return this.count(super.escapedValue(...args));
  }

  override unescapedValue(...args: Parameters<Mustache.Writer['unescapedValue']>): string {
    return this.count(super.unescapedValue(...args));
  }

  private count(value: string): string {
    this.inserted += String(value ?? '').length;
    if (this.inserted > MOST_INSERTED) throw new Error('The values are too long');
    return value;
  }
}

const fill = (template: string, data: object, escape: (value: unknown) => string) =>
  new BoundedWriter().render(template, new OwnValues(data), undefined, { escape });

/** "{{ name }}" gives the value escaped, "{{{ name }}}" as it is, a missing one empty text. Fails on a malformed template. */
export const fillPlaceholders = (template: string, data: object): string => fill(template, data, escapeText);

/** The same for a document written as JSON text, which escaped values leave valid. */
export const fillJsonPlaceholders = (json: string, data: object): string => fill(json, data, escapeJsonText);

/** What a text reads: with the page's values, and every character as it was before it was filled in. */
export function readText(text: unknown, params: object = {}): string {
  if (typeof text !== 'string') return '';
  try {
    return decodeEntities(fillPlaceholders(text, params));
  } catch {
    // Not a template after all.
    return decodeEntities(text);
  }
}
