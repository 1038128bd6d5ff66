import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import { type Audience, AudienceType } from './FormFieldConfig';

/** Content for the standard user alone is shown to nobody: every signed-in user counts as an Orvo user. */
export const isShownTo = (audience: Audience, audienceFiltering?: Audience[]) =>
  !audienceFiltering?.length || audienceFiltering.includes(audience);

export const useCurrentAudienceType = () =>
  useAppSelector((state) => (selectCurrentUser(state) ? AudienceType.ORVO_USER : AudienceType.ANONYMOUS));

export const useShowContentToAudience = (audienceFiltering?: Audience[]): boolean =>
  isShownTo(useCurrentAudienceType(), audienceFiltering);
