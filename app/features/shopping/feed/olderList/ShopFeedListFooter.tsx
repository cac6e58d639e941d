import { View } from 'react-native';

import {
  getMerchantsAffiliateDisclaimerEnabled,
  getShopAdsSlot4Enabled,
} from '#/core/featureFlags/selectors';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { FirstSixtyDaysQuestAuTerms } from '#/features/rewards/loyalty/quest/FirstSixtyDaysQuestAuTerms';
import { AdUnit } from '#/features/shopping/ads/components/AdUnit';
import { ADS_SHOP_AD_SLOT4 } from '#/features/shopping/ads/constants';
import { getAffiliateDisclaimer } from './selectors';

const AdOrDisclaimer = () => {
  const isShopAdSlot4Enabled = useAppSelector(getShopAdsSlot4Enabled);
  const isAffiliateEnabled = useAppSelector(getMerchantsAffiliateDisclaimerEnabled);
  const disclaimer = useAppSelector(getAffiliateDisclaimer);

  if (isShopAdSlot4Enabled) {
    return (
      <AdUnit slotName={ADS_SHOP_AD_SLOT4} lazyLoading style={s.mt3} marginHorizontal={sizes.mh0} />
    );
  }
  return isAffiliateEnabled && disclaimer ? (
    <View style={[s.mh3, s.mt3]}>
      <LMHtmlText html={disclaimer} fontSize={10} color={palette.gray40} />
    </View>
  ) : null;
};

export const ShopFeedListFooter = () => (
  <>
    <AdOrDisclaimer />
    <FirstSixtyDaysQuestAuTerms />
  </>
);
