import { analyticsTracker } from '#/core/analytics/facade';
import { getIsAdmobBannerEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getPersonalizedAdsEnabledAndOptin } from '#/features/account/consumer/preferenceSelectors';
import { BannerAd } from '#/platform/services/bannerAd';
import { ANCHORED_ADAPTIVE_BANNER } from '#/platform/services/bannerAd.types';
import { getAdmobBannerId } from '../selectors';
import { AdPressable } from './AdPressable';

interface Props {
  unitId?: string;
  width?: string;
  height?: string;
  onPress?: () => void;
}

const logFailure = ({ message }: { message: string }) =>
  analyticsTracker.fbTrackEvent('onAdmobFailedToLoad', { message });

export const AdmobBanner = ({ unitId, width, height, onPress }: Props) => {
  const isEnabled = useAppSelector(getIsAdmobBannerEnabled);
  const defaultUnitId = useAppSelector(getAdmobBannerId);
  const mayBePersonal = useAppSelector(getPersonalizedAdsEnabledAndOptin);
  const unit = unitId || defaultUnitId;
  if (!isEnabled || !unit) return null;
  return (
    <AdPressable onPress={onPress} style={[s.mt1, s.mh1]} testID="admobBanner">
      <BannerAd
        unitId={unit}
        size={width && height ? `${width}x${height}` : ANCHORED_ADAPTIVE_BANNER}
        requestNonPersonalizedAdsOnly={!mayBePersonal}
        onAdFailedToLoad={logFailure}
      />
    </AdPressable>
  );
};
