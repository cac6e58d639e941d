import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { GiftboxIcon } from '#/core/icons/GiftboxIcon';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  isEnrolled: boolean;
  onToggle: () => void;
  onLearnMorePressed: () => void;
}

const LOG_PARAMS = { triggerContext: 'Onboarding opt-in' };
const TAGS_STYLES = {
  a: {
    color: palette.black,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    textDecorationColor: palette.black,
  },
} as const;

/** Offers the program at the end of a sign-up. */
export const LoyaltyOnboardingOptIn = ({ isEnrolled, onToggle, onLearnMorePressed }: Props) => {
  useEffect(() => {
    amplitudeClient.logEventWithProps('Loyalty V2 - Nuvra opt-in prompt - Viewed', LOG_PARAMS);
  }, []);

  const handleToggle = () => {
    amplitudeClient.logEventWithProps('Loyalty V2 - Join Nuvra Rewards - Pressed', LOG_PARAMS);
    onToggle();
  };
  return (
    <View style={[s.flx_row, s.aic, s.jcsb]} testID="onboardingOptIn">
      <View aria-hidden style={s.mr3}>
        <NuvraIcon size={34} />
        <GiftboxIcon size={26} style={styles.present} />
      </View>
      <View style={styles.text}>
        <LMHtmlText
          html={t('register.preApprovedSpend.nuvraOptIn.joinNuvra', { learnMoreLink: '#' })}
          fontSize={sizes.f7}
          lineHeight={s.lh_f7}
          onLinkPress={onLearnMorePressed}
          tagsStyles={TAGS_STYLES}
        />
      </View>
      <LMSwitch
        accessibilityLabel={t('loyaltyV2.optInButtonTitle')}
        onValueChange={handleToggle}
        value={isEnrolled}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  present: {
    position: 'absolute',
    right: -12,
    bottom: -10,
    padding: 3,
    borderWidth: 2,
    borderColor: palette.white,
    borderRadius: 13,
    backgroundColor: palette.primary,
  },
  text: { flex: 1, marginLeft: 8, marginRight: 12 },
});
