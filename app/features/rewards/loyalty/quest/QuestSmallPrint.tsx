import { settings } from '#/core/config/settings';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

export const getQuestTermsLink = (country: CountryCode) =>
  `${settings.siteHosts.lumora}/${country === 'AU' ? 'en-AU' : 'en-US'}/new-member-sweeps`;

export const AU_TERMS_LINK = `${settings.siteHosts.lumora}/en-AU/new-member-promotion`;

const LOOKS = {
  f7: { fontSize: sizes.f7, lineHeight: s.lh_f7 },
  f8: { fontSize: sizes.f8, lineHeight: s.lh_f8 },
};
const GREY_LINKS = { a: { color: palette.gray40, textDecorationColor: palette.gray40 } };

interface Props {
  text: 'questTerms' | 'auQuestTerms';
  termsLink: string;
  size: keyof typeof LOOKS;
}

export const QuestSmallPrint = ({ text, termsLink, size }: Props) => (
  <LMHtmlText
    {...LOOKS[size]}
    color={palette.gray40}
    containerStyle={s.tc}
    html={t(`loyaltyV2.firstSixtyDays.${text}`, { termsLink })}
    tagsStyles={GREY_LINKS}
  />
);
