import { isDictionary } from '@/utils/guards';
import { camelAllowDot, camelKeys } from '@/utils/keyCase';
import { camelCase } from '@/utils/words';

function flattenItem(item: unknown): unknown {
  if (!isDictionary(item) || !isDictionary(item.attributes)) return item;
  const { attributes, ...rest } = item;
  const flat: Record<string, unknown> = { ...rest, ...attributes };
  return flat.type ? { ...flat, type: camelCase(String(flat.type)) } : flat;
}

/** Search answers as flat, camel-cased items; GeoJSON and error bodies pass unchanged. */
export function normalizeSearchResponse(body: unknown): unknown {
  if (!isDictionary(body) || !body.data) return body;
  const { data, meta } = body;
  const items = camelKeys(Array.isArray(data) ? data.map(flattenItem) : flattenItem(data));
  if (!isDictionary(meta)) return { ...body, data: items };
  const camelMeta = Object.fromEntries(
    Object.entries(meta).map(([key, value]) => [camelAllowDot(key), value]),
  );
  return { ...body, data: items, meta: camelMeta };
}
