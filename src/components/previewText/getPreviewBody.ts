/** A text that starts with a heading is Markdown throughout; any other keeps the line breaks of its writer. */
export function getPreviewBody(body: string, charLimit = Number.POSITIVE_INFINITY): string {
  if (!body.startsWith('#')) return body.replace(/\r?\n/g, '<br>');
  return body.length > charLimit ? `${body.slice(0, charLimit)}...` : body;
}
