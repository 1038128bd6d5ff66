/**
 * Typed text for the full-text search: every word must be in the name, the last one as its beginning. In double quotes
 * the engine takes words such as NOT, or a bracket, for what they are. Empty when there is nothing to look for.
 */
export function getNamePattern(typed: string): string {
  const words = typed
    .replaceAll('"', '')
    .split(/\s+/)
    .filter((word) => /[\p{L}\p{N}]/u.test(word));
  return words.map((word, index) => `"${word}${index === words.length - 1 ? '*' : ''}"`).join(' ');
}
