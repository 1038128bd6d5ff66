export type LinkQuery = Record<string, string | string[]>;

export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Unlike a web form's, a "+" stays a plus: e-mail addresses hold them. A key given twice gives a list. */
export function parseQuery(text = ''): LinkQuery {
  const query = new Map<string, string | string[]>();
  for (const pair of text.split('&').filter(Boolean)) {
    const [key, ...value] = pair.split('=');
    const name = decode(key);
    const earlier = query.get(name);
    const next = decode(value.join('='));
    query.set(name, earlier === undefined ? next : [earlier, next].flat());
  }
  return Object.fromEntries(query);
}
