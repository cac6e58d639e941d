import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useFontScale } from '#/core/styles/fontScale';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { useAlertProps } from '../text/useAlertProps';
import type { SnackBarConfig } from './types';

interface Props {
  snackBarConfig: SnackBarConfig;
  minHeight?: number;
  style?: StyleProp<ViewStyle>;
}

const LOOKS: Record<string, { box: ViewStyle; text: TextStyle }> = {
  DEFAULT: { box: s.bg_black, text: s.white },
  SUCCESS: { box: s.bg_primary, text: s.black },
  ERROR: { box: s.bg_accessory5, text: s.white },
};

/** At the usual text size. Larger words may take more. */
const MAX_LINES = 2;

const box: ViewStyle = { borderRadius: 12 };
const wide: ViewStyle = { maxWidth: '60%' };
const narrow: ViewStyle = { maxWidth: '40%' };

export const SnackBar = ({ snackBarConfig, minHeight = 48, style }: Props) => {
  const {
    displayType = 'DEFAULT',
    headline,
    message,
    ctaText,
    navigationAction,
    ctaAction,
    fontStyle,
  } = snackBarConfig;
  const alert = useAlertProps([headline, message].filter(Boolean).join(' '));
  const lineCount = Math.ceil(MAX_LINES * useFontScale());
  const look = LOOKS[displayType] ?? LOOKS.DEFAULT;

  const pressCta = () => {
    if (navigationAction) {
      NavigationService.navigate(navigationAction.routeName, navigationAction.params);
    }
    ctaAction?.();
  };
  return (
    <View
      {...alert}
      style={[s.ma2, look.box, box, { minHeight }, headline ? s.pa3 : undefined, style]}
    >
      {headline ? <LMText style={[s.f6, s.b, look.text]}>{headline}</LMText> : null}
      <View style={[s.flx_row, s.jcsb]}>
        <View style={[ctaText ? wide : s.flx_i, headline ? undefined : s.pa3]}>
          <LMText numberOfLines={lineCount} style={[look.text, fontStyle]}>
            {message}
          </LMText>
        </View>
        {ctaText ? (
          <TouchableOpacity
            accessibilityRole="button"
            onPress={pressCta}
            style={[s.jcc, s.pa3, narrow]}
          >
            <LMText numberOfLines={lineCount} style={[s.b, s.underline, look.text, fontStyle]}>
              {ctaText}
            </LMText>
          </TouchableOpacity>
        ) : null}
      </View>
    </View>
  );
};
