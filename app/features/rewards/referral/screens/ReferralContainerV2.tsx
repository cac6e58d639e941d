import { useEffect, useRef, useState } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { CopyIcon } from '#/core/icons/CopyIcon';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMTopBanner, type LMTopBannerHandle } from '#/core/sharedComponents/panels/LMTopBanner';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { recordError } from '#/platform/measuring/crashLog';
import { copyText } from '#/platform/system/clipboard';
import { getReferralCode, resetReferralCode } from '../actions';
import { CodeBar } from '../components/CodeBar';
import { GiftTile } from '../components/GiftTile';
import { ReferralHowItWorksModal } from '../components/ReferralHowItWorksModal';
import { ReferralTerms } from '../components/ReferralTerms';
import { shareReferralCode } from '../shareReferralCode';
import { useReferralAmounts } from '../useReferralAmounts';

interface Props {
  /** Where it was opened from, for its events. */
  source?: string;
}

/** The banner has the gift's colour. */
const besideGift: ViewStyle = { width: '75%', alignSelf: 'flex-end', right: sizes.mr3 };

/** A code that is held serves every visit. Without one, the next visit asks again. */
const useReferral = () => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  useEffect(() => {
    if (!store.getState().referral.referralCode) dispatch(getReferralCode());
    return () => {
      if (!store.getState().referral.referralCode) dispatch(resetReferralCode());
    };
  }, [dispatch, store]);
  return useAppSelector(state => state.referral);
};

export const ReferralContainerV2 = ({ source = 'unknown' }: Props) => {
  const dispatch = useAppDispatch();
  const country = useAppSelector(getCountryCode);
  const amounts = useReferralAmounts();
  const referral = useReferral();
  const banner = useRef<LMTopBannerHandle>(null);
  const [isExplained, setIsExplained] = useState(false);
  const code = referral.referralCode ?? '';

  const logView = useEffectEvent(() =>
    amplitudeClient.logEventWithProps('Viewed Profile Referral Page', { source }),
  );
  useEffect(() => logView(), []);

  const copy = () => {
    copyText(code).then(() => banner.current?.show(), recordError);
    amplitudeClient.logEvent('Referral Page Code Copied');
  };
  const [share] = useActOnce(() => shareReferralCode({ code, amounts, country, source }));

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb4]}>
        <GiftTile />
        <LMTitleText
          I18nId="referralToFriendV2.advocateOff"
          interpolationValues={amounts}
          style={s.mt3}
        />
        <LMText
          I18nId="referralToFriendV2.header"
          interpolationValues={amounts}
          style={[s.f5, s.mt2]}
        />
        <LMText
          accessibilityRole="button"
          I18nId="referralToFriend.howReferralsWork"
          onPress={() => setIsExplained(true)}
          style={[s.f5, s.b, s.underline, s.mt2, s.asfs]}
        />
        <LMText
          I18nId="referralToFriendV2.friendPromoOff"
          interpolationValues={amounts}
          style={[s.f5, s.b, s.tc, s.mt4, s.mb3]}
        />
        <CodeBar
          {...referral}
          onCopy={copy}
          onShare={share}
          onRetry={() => dispatch(getReferralCode())}
        />
        <View style={s.mt3}>
          <ReferralTerms amounts={amounts} />
        </View>
      </ScrollView>
      <LMTopBanner
        ref={banner}
        I18nId="referralToFriendV2.codeCopied"
        icon={<CopyIcon />}
        leaveDuration={200}
        style={besideGift}
      />
      {isExplained ? <ReferralHowItWorksModal closeCallback={() => setIsExplained(false)} /> : null}
    </View>
  );
};
