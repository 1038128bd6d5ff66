const hasScheme = (address: string) => /^[a-z][a-z\d+.-]*:(?!\d)/i.test(address);

/** People write addresses of pages without "https://". */
export function toWebAddress(address?: string | null): string {
  const text = address?.trim() ?? '';
  return !text || hasScheme(text) ? text : `https://${text}`;
}

/** Whether an address leads to a site, or to a part of it that has a name of its own. */
export function isOnSite(address: string | null | undefined, siteHost: string): boolean {
  try {
    const { protocol, hostname } = new URL(toWebAddress(address));
    return /^https?:$/.test(protocol) && (hostname === siteHost || hostname.endsWith(`.${siteHost}`));
  } catch {
    return false;
  }
}
