import { RemoteConfigService } from '@/services/remoteConfig';

/** Read at each rendering: a fetched configuration may have changed it. */
export const getIsSimplifiedHub = () =>
  RemoteConfigService.getRemoteValue('showSimplifiedOrvoBenefitPage')?.showSimplifiedOrvoBenefitPage === true;
