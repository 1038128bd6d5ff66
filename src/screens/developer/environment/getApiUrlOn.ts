/** The same API address on another host: its path begins at the first "api" after the host. */
export function getApiUrlOn(host: string, address: string): string {
  const afterHost = address.replace(/^[a-z]+:\/\/[^/]*/i, '');
  const start = afterHost.indexOf('api');
  return `https://${host}/${start < 0 ? '' : afterHost.slice(start)}`;
}
