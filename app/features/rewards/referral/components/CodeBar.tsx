import { TouchableOpacity, View, type ViewStyle } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { ReferralState } from '../types';

interface Props extends ReferralState {
  onCopy: () => void;
  onShare: () => void;
  onRetry: () => void;
}

const bar: ViewStyle = { minHeight: 68, borderRadius: 12 };
const button: ViewStyle = { minWidth: 100, height: 48 };

export const CodeBar = ({
  isFetched,
  referralCode: code,
  errorMessage,
  onCopy,
  onShare,
  onRetry,
}: Props) => (
  <View style={[s.flx_row, s.aic, s.jcc, s.bg_primary, s.pl3, s.pr2, bar]}>
    {isFetched ? (
      <>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={!code}
          onPress={onCopy}
          style={[s.flx_i, s.mr2]}
          testID="referralCode"
        >
          {code ? (
            <LMText adjustsFontSizeToFit numberOfLines={1} style={[s.f4, s.b]}>
              {code.toUpperCase()}
            </LMText>
          ) : (
            <LMText numberOfLines={2} style={s.f6}>
              {errorMessage}
            </LMText>
          )}
        </TouchableOpacity>
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId={`referralToFriend.${code ? 'share' : 'tryAgain'}`}
          onPress={code ? onShare : onRetry}
          style={button}
        />
      </>
    ) : (
      <LMActivityIndicator />
    )}
  </View>
);
