/*
 * Supplies the small text blocks that the challenge footer sets around its buttons. They keep no
 * state: what they show comes from their props, the translations and, for the legal row, the
 * consumer's country and the current locale. LoyaltyGPCFooter decides which of them appear, so the
 * conditions for showing a block are found there.
 */
import type { MixedStyleRecord } from '@native-html/render';
import { View, type ViewStyle } from 'react-native';

import { settings } from '#/core/config/settings';
import { dayjs } from '#/core/i18n/dayjs';
import { I18n, t } from '#/core/i18n/I18n';
import { MagnifyingEyeGlassIcon } from '#/core/icons/MagnifyingEyeGlassIcon';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getPrivacyPolicyURL, getTermsOfServiceURL } from '#/features/account/legal/legalAddresses';
import type { GroupPointChallenge } from '../../types';
import { Invite } from '../sharing/Invite';
import { getTeamMemberCount, getTeamMemberLimit } from '../team';

const strip: ViewStyle = { height: sizes.f5 / 2 };

/**
 * The name is trimmed because it lands inside a translated sentence, where a blank at either end
 * would show. The footer passes the same userName that it sends with the opt-in, so both must keep
 * coming from one value.
 */
export const PrivacyNote = ({ userName }: { userName: string }) => (
  <>
    <View style={[s.bg_gray96, strip]} />
    <View style={[s.flx_row, s.aic, s.ph3, s.pt3]}>
      <MagnifyingEyeGlassIcon width={sizes.f1} height={sizes.f1} style={s.mr3} />
      <View style={s.flx_i}>
        <LMText I18nId="loyaltyV2.gpc.privacy.title" style={s.b} />
        <LMMarkupText style={s.f6}>
          {t('loyaltyV2.gpc.privacy.details', { userName: userName.trim() })}
        </LMMarkupText>
      </View>
    </View>
  </>
);

/**
 * Before the first shared invite this promises the incentive points; once sharedInvite is set, a
 * plain heading without points takes their place. The footer's button label switches on the same
 * field, so the two texts change together.
 */
export const InviteNote = ({ challenge }: { challenge: GroupPointChallenge }) => {
  const { sharedInvite, shareInvitePointIncentive: points } = challenge;
  // A limit of 5 with 3 members leaves 2. The footer renders this note only while the count is
  // below the limit, so the number shown there is at least 1.
  const spots = getTeamMemberLimit(challenge) - getTeamMemberCount(challenge);
  return (
    <View style={[s.flx_row, s.aic]}>
      <Invite style={s.mr3} />
      <View style={s.flx_i}>
        <LMText
          I18nId="loyaltyV2.gpc.spots.remaining"
          interpolationValues={{ spots }}
          style={s.b}
        />
        {sharedInvite ? (
          <LMText I18nId="loyaltyV2.gpc.invite.heading" style={s.f6} />
        ) : (
          <LMMarkupText style={s.f6} testID="bonusPointsButtonText">
            {t('loyaltyV2.gpc.invite.bonusPointsHeading', { points })}
          </LMMarkupText>
        )}
      </View>
    </View>
  );
};

export const LatePaymentNote = () => (
  <View>
    <LMText I18nId="loyaltyV2.gpc.latePayment" style={s.b} />
    <LMText I18nId="loyaltyV2.gpc.disqualified" style={s.f6} />
  </View>
);

/**
 * Keyed by HTML tag: only the anchors inside the translated text get this look.
 */
const linkStyle: MixedStyleRecord = {
  a: { color: palette.black, textDecorationLine: 'underline' },
};

/**
 * Takes a whole translated snippet, not an address; the anchor itself comes from the translation.
 */
const Link = ({ html }: { html: string }) => (
  <LMHtmlText html={html} fontSize={sizes.f7} tagsStyles={linkStyle} />
);

export const LegalRow = () => {
  // Country and locale together choose both legal addresses, so a change of country in the store
  // renders the row again with new links.
  const countryCode = useAppSelector(getCountryCode);
  const locale = I18n.currentLocale();
  // The row may wrap, since the length of the two links depends on the language.
  return (
    <View style={[s.flx_row, s.flx_wrap, s.aic, s.jcc, { columnGap: sizes.pa3 }]}>
      <LMText style={[s.f7, s.gray40]}>{`© ${dayjs().format('YYYY')} ${settings.appName}`}</LMText>
      <Link
        html={t('loyaltyV2.gpc.termsUrl', {
          termsOfServiceUrl: getTermsOfServiceURL(countryCode, locale),
        })}
      />
      <Link
        html={t('loyaltyV2.gpc.privacy.policy', {
          privacyPolicyUrl: getPrivacyPolicyURL(countryCode, locale),
        })}
      />
    </View>
  );
};
