import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { I18n, t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { softShadow } from '#/core/styles/softShadow';
import { s, sizes } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getPrivacyPolicyURL, getTermsOfServiceURL } from '#/features/account/legal/legalAddresses';

interface Props {
  loading: boolean;
  disabled: boolean;
  onContinue: () => void;
}

const SMALL_PRINT = { lineHeight: 16.3 };

export const ConsentFooter = ({ loading, disabled, onContinue }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const country = useAppSelector(getCountryCode);
  const agreement = t('creditCheck.optIn.buttonSubtext', {
    termsOfServiceUrl: getTermsOfServiceURL(country, I18n.currentLocale()),
    privacyPolicyUrl: getPrivacyPolicyURL(country, I18n.currentLocale()),
  });
  return (
    <View
      style={[
        s.bg_white,
        s.br4,
        s.br__top,
        s.pa3,
        softShadow,
        { paddingBottom: Math.max(bottom, sizes.pb3) },
      ]}
    >
      <LMButton
        testID="creditCheck.optIn.button"
        disabled={disabled}
        I18nId="creditCheck.optIn.button.main"
        loading={loading}
        onPress={onContinue}
        style={[s.h3, s.mb2, { borderRadius: 12 }]}
      />
      <LMHtmlText color={palette.gray10} fontSize={10} html={agreement} lineHeight={SMALL_PRINT} />
    </View>
  );
};
