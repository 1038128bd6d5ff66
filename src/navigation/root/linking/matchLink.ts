import { RemoteConfigService } from '@/services/remoteConfig';
import { decode } from './linkQuery';
import { type LinkMap, WEB_TO_MOBILE_LINK_MAP } from './linkTables';

export interface LinkMatch {
  pattern: string;
  target: string;
  /** In the pattern's order. */
  params: [name: string, value: string][];
}

const toSegments = (path: string) => path.replace(/\/+$/, '').split('/');
const isParam = (segment: string) => segment.startsWith(':');

function matchPattern(pattern: string, path: string[]): LinkMatch['params'] | undefined {
  const segments = toSegments(pattern);
  const fits =
    segments.length === path.length &&
    segments.every((segment, index) =>
      isParam(segment) ? path[index] : segment === path[index].toLowerCase(),
    );
  if (!fits) return undefined;
  return segments.flatMap((segment, index) =>
    isParam(segment) ? [[segment.slice(1), decode(path[index])]] : [],
  );
}

/** Sorts words before parameters, segment by segment. */
const rank = (pattern: string) =>
  toSegments(pattern)
    .map((segment) => (isParam(segment) ? '1' : '0'))
    .join('');

/** The entry of the link table that a web path falls under: the one with the earliest literal word. */
export function matchLink(path: string): LinkMatch | undefined {
  const linkMap: LinkMap =
    (RemoteConfigService.getRemoteValue('deepLinks') as LinkMap | undefined) ?? WEB_TO_MOBILE_LINK_MAP;
  const segments = toSegments(path);
  const matches: LinkMatch[] = [];
  for (const [pattern, entry] of Object.entries(linkMap)) {
    // The served table has entries about itself.
    if (typeof entry?.target !== 'string') continue;
    const params = matchPattern(pattern, segments);
    if (params) matches.push({ pattern, target: entry.target, params });
  }
  return matches.sort((a, b) => rank(a.pattern).localeCompare(rank(b.pattern)))[0];
}
