import { camelAllowDot, camelKeys } from '@/utils/keyCase';

export type JsonApiResource = {
  id: string | number;
  type: string;
  attributes?: Record<string, unknown>;
  relationships?: unknown;
};

export type JsonApiDocument = {
  data?: JsonApiResource | JsonApiResource[] | null;
  included?: JsonApiResource[];
  meta?: Record<string, unknown>;
};

/** Camel-cased type, then id, then the resource with camel-cased attributes. */
export type ResourceMap = Record<string, Record<string, JsonApiResource>>;

type Attributes = Record<string, unknown>;
type Shape = { wireNames: string[]; names: string[]; blank: Attributes };

const isSameList = (a: string[], b: string[]) =>
  a.length === b.length && a.every((name, index) => name === b[index]);

function makeShape(wireNames: string[]): Shape {
  const names = wireNames.map(camelAllowDot);
  return { wireNames, names, blank: Object.fromEntries(names.map((name) => [name, undefined])) };
}

/**
 * Converts attribute names. Resources of one type mostly carry the same attributes, so each starts as a copy of
 * a blank one: engines keep such objects compact, while wide ones built name by name are slow ever after.
 */
function makeAttributeConverter() {
  const shapes: Record<string, Shape> = {};
  return (type: string, attributes: Attributes): Attributes => {
    const wireNames = Object.keys(attributes);
    if (!shapes[type] || !isSameList(shapes[type].wireNames, wireNames)) shapes[type] = makeShape(wireNames);
    const { names, blank } = shapes[type];
    const result = { ...blank };
    for (let index = 0; index < names.length; index++) {
      const value = attributes[wireNames[index]];
      result[names[index]] = typeof value === 'object' && value !== null ? camelKeys(value) : value;
    }
    return result;
  };
}

/** Every resource of a JSON:API document, main and included alike. */
export function normalizeDocument({ data, included }: JsonApiDocument): ResourceMap {
  const resources: ResourceMap = {};
  const convertAttributes = makeAttributeConverter();
  const add = ({ id, type: wireType, attributes, relationships }: JsonApiResource) => {
    const type = camelAllowDot(wireType);
    resources[type] ??= {};
    resources[type][id] = { id, type, attributes: convertAttributes(type, attributes ?? {}), relationships };
  };
  for (const resource of Array.isArray(data) ? data : [data]) if (resource) add(resource);
  included?.forEach(add);
  return resources;
}
