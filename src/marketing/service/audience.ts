import type { User } from '@/store/models/resources';
import type { MarketingAudience, MarketingPage } from '../types';

type Viewer = Partial<Pick<User, 'camperType'>> | null | undefined;

export const getAudience = (user: Viewer): MarketingAudience => (user ? 'orvoUser' : 'anonymous');

/** Whether a page is meant for this user. An empty audience is nobody, a missing one everybody. */
export function isForUser(page: MarketingPage, user: Viewer): boolean {
  const { template, audience, camperType } = page;
  if (template) return false;
  if (!audience) return true;
  if (!Array.isArray(audience) || !audience.includes(getAudience(user))) return false;
  if (!user || !Array.isArray(camperType)) return true;
  return [user.camperType].flat().some((type) => type != null && camperType.includes(type));
}
