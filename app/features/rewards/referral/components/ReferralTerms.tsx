import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import type { ReferralAmounts } from '../useReferralAmounts';

const openTerms = () => NavigationService.navigate('referralTandC');

const LINK = {
  a: { color: palette.darkGray, fontWeight: 'bold', textDecorationColor: palette.darkGray },
} as const;

/** What limits the offer, and the way to its terms. */
export const ReferralTerms = ({ amounts: { limit } }: { amounts: ReferralAmounts }) => {
  const country = useAppSelector(getCountryCode);
  return (
    <View style={s.aifs}>
      <LMText
        I18nId="referralToFriendV2.restrictText"
        interpolationValues={{ limit }}
        style={[s.f7, s.gray50]}
      >
        {country === 'US' ? ` ${t('referralToFriendV2.restrictTextUSStates')}` : null}
      </LMText>
      <LMText
        accessibilityRole="link"
        I18nId="referralToFriendV2.termsAndConditions"
        onPress={openTerms}
        style={[s.f7, s.b, s.underline, s.mv2]}
      />
      {country === 'GB' ? (
        <LMHtmlText
          color={palette.gray50}
          fontSize={sizes.f7}
          html={t('referralToFriendV2.unregulatedCreditNoteHtml')}
          onLinkPress={openTerms}
          tagsStyles={LINK}
        />
      ) : null}
    </View>
  );
};
