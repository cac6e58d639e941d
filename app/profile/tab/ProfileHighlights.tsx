/*
 * Chooses what stands between the profile's name and its rows. If the ad flag is on and the banner
 * list has entries, the ad container takes the whole place; otherwise the referral tile and the
 * carbon offset card appear, each behind its own flag. The two alternatives are never shown
 * together.
 */
import { View } from 'react-native';

import { ADS_PROFILE_AD_SLOT1 } from '../../ads/constants';
import { getProfileBanner } from '../../ads/selectors';
import { getCarbonOffsetEnabled } from '../../carbonOffset/selectors';
import { getProfileAdsSlot1Enabled, getReferralEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { ReferralTile } from '../../referral/components/ReferralTile';
import { LMMessage } from '../../sharedComponents/panels/LMMessage';
import { LMDottedLine } from '../../sharedComponents/rows/LMDottedLine';
import { useAppSelector } from '../../state/hooks';
import type { RootState } from '../../state/types';
import { s, sizes } from '../../styles/tachyons';
import { AdProfileContainer } from './AdProfileContainer';
import { openCarbonOffset } from './openCarbonOffset';

/** Ads that the consumer may not see count too. */
const getHasAdArea = (state: RootState) =>
  getProfileAdsSlot1Enabled(state) && Boolean(getProfileBanner(state)?.length);

const band = { marginVertical: 1.5 * sizes.ma3 };

/** Between the name and the rows: the ads, or else the service's own suggestions. */
export const ProfileHighlights = () => {
  // The check looks at the unfiltered list, while AdProfileContainer filters its events. If none
  // survive there, the area stays empty and the suggestions do not step in.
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
  // The dotted line is drawn even when both suggestions are switched off.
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
