import { render, screen } from '@testing-library/react-native';
import { giveAccounts } from './phone/giveAccounts';

test('a banner asks the ad service, and passes on what comes of it', () => {
  giveAccounts();
  const { BannerAdView }: typeof import('@/platform/googleAds') = require('@/platform/googleAds');
  const onLoaded = jest.fn();
  const onFailed = jest.fn();
  render(
    <BannerAdView
      unitId="/1/footer"
      sizes={['BANNER', 'UNHEARD_OF' as 'BANNER']}
      customTargeting={{ state: 'Oregon' }}
      manualImpressions
      onLoaded={onLoaded}
      onFailed={onFailed}
    />,
  );
  const [banner] = screen.UNSAFE_root.findAll(({ type, props }) => typeof type === 'string' && props.unitId);
  expect(banner.props).toMatchObject({
    sizeConfig: { sizes: ['BANNER', 'BANNER'] },
    manualImpressionsEnabled: true,
  });
  expect(JSON.parse(banner.props.request)).toMatchObject({
    requestNonPersonalizedAdsOnly: true,
    customTargeting: { state: 'Oregon' },
  });
  const tell = (nativeEvent: object) => banner.props.onNativeEvent({ nativeEvent });
  tell({ type: 'onAdLoaded', width: 320, height: 50 });
  expect(onLoaded).toHaveBeenCalledWith({ width: 320, height: 50 });
  tell({ type: 'onAdFailedToLoad', code: 'no-fill', message: 'No ad' });
  expect(onFailed).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining('No ad') }),
  );
});
