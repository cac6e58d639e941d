import { View } from 'react-native';

import { getProfileAdsSlot1Enabled, getReferralEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s, sizes } from '#/core/styles/tachyons';
import { getCarbonOffsetEnabled } from '#/features/rewards/carbonOffset/selectors';
import { ReferralTile } from '#/features/rewards/referral/components/ReferralTile';
import { ADS_PROFILE_AD_SLOT1 } from '#/features/shopping/ads/constants';
import { getProfileBanner } from '#/features/shopping/ads/selectors';
import { AdProfileContainer } from './AdProfileContainer';
import { openCarbonOffset } from './openCarbonOffset';

/** Ads that the consumer may not see count too. */
const getHasAdArea = (state: RootState) =>
  getProfileAdsSlot1Enabled(state) && Boolean(getProfileBanner(state)?.length);

const band = { marginVertical: 1.5 * sizes.ma3 };

/** Between the name and the rows: the ads, or else the service's own suggestions. */
export const ProfileHighlights = () => {
  const hasAdArea = useAppSelector(getHasAdArea);
  const hasReferral = useAppSelector(getReferralEnabled);
  const hasCarbonOffset = useAppSelector(getCarbonOffsetEnabled);
  if (hasAdArea) {
    return (
      <AdProfileContainer
        slotName={ADS_PROFILE_AD_SLOT1}
        marginHorizontal={0}
        style={[s.bg_gray96, s.pv2, band]}
      />
    );
  }
  return (
    <View style={[s.mh3, s.mb2]}>
      <LMDottedLine style={s.mv3} />
      {hasReferral ? <ReferralTile /> : null}
      {hasCarbonOffset ? (
        <LMMessage
          headline={t('carbonOffset.profileCard.title')}
          message={t('carbonOffset.profileCard.subtitle')}
          ctaButtonText={t('carbonOffset.profileCard.cta')}
          onCtaButtonPress={openCarbonOffset}
        />
      ) : null}
    </View>
  );
};
