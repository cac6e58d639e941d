/*
 * Closes the shop feed with either an ad or the affiliate disclaimer, followed by the quest terms.
 * The ad's flag wins over the disclaimer, which needs both its own flag and a text to show.
 */
import { View } from 'react-native';

import { AdUnit } from '../../ads/components/AdUnit';
import { ADS_SHOP_AD_SLOT4 } from '../../ads/constants';
import {
  getMerchantsAffiliateDisclaimerEnabled,
  getShopAdsSlot4Enabled,
} from '../../featureFlags/selectors';
import { FirstSixtyDaysQuestAuTerms } from '../../loyalty/quest/FirstSixtyDaysQuestAuTerms';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s, sizes } from '../../styles/tachyons';
import { getAffiliateDisclaimer } from './selectors';

const AdOrDisclaimer = () => {
  // All three selectors run before the first return, since hooks have to be called in the same
  // order on each render.
  const isShopAdSlot4Enabled = useAppSelector(getShopAdsSlot4Enabled);
  const isAffiliateEnabled = useAppSelector(getMerchantsAffiliateDisclaimerEnabled);
  const disclaimer = useAppSelector(getAffiliateDisclaimer);

  if (isShopAdSlot4Enabled) {
    return (
      <AdUnit slotName={ADS_SHOP_AD_SLOT4} lazyLoading style={s.mt3} marginHorizontal={sizes.mh0} />
    );
  }
  // An empty disclaimer counts as none, so no blank box with margins is left behind.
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
