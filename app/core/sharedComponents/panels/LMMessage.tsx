import type { ReactNode } from 'react';
import {
  type StyleProp,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { s } from '#/core/styles/tachyons';
import { HIT_SLOP } from '../buttons/hitSlop';
import { LMButton } from '../buttons/LMButton';
import { LMInfoButton } from '../buttons/LMInfoButton';
import { LMMarkupText } from '../text/LMMarkupText';
import { LMText } from '../text/LMText';
import { LMActionDirection, type LMMessageAction } from './LMMessage.types';
import { LMMessageActions } from './LMMessageActions';

interface Props {
  message?: string;
  headline?: string;
  /** True draws the kit's info button. */
  icon?: ReactNode;
  emphasis?: boolean;
  ctaButtonText?: string;
  onCtaButtonPress?: () => void;
  ctaButtonStyle?: StyleProp<ViewStyle>;
  ctaButtonTextStyle?: StyleProp<TextStyle>;
  actions?: LMMessageAction[];
  actionDirection?: LMActionDirection;
  dismissable?: { onPress?: () => void };
  style?: StyleProp<ViewStyle>;
  headlineStyle?: StyleProp<TextStyle>;
  bodyStyle?: StyleProp<TextStyle>;
}

const card: ViewStyle = { borderRadius: 12 };
const besideIcon: ViewStyle = { paddingLeft: 12 };
const ctaButton: StyleProp<ViewStyle> = [
  s.bg_black,
  s.bw0,
  s.ph3,
  s.ml3,
  { borderRadius: 12, paddingVertical: 6 },
];

const doNothing = () => {};

export const LMMessage = ({
  message,
  headline,
  icon,
  emphasis = false,
  ctaButtonText,
  onCtaButtonPress,
  ctaButtonStyle,
  ctaButtonTextStyle,
  actions,
  actionDirection = LMActionDirection.Vertical,
  dismissable,
  style,
  headlineStyle,
  bodyStyle,
}: Props) => {
  const isHorizontal = actionDirection === LMActionDirection.Horizontal;
  return (
    <View
      style={[
        s.flx_row,
        s.jcsb,
        s.pa3,
        card,
        emphasis ? s.bg_accessory3 : s.bg_gray96,
        ctaButtonText ? s.aic : undefined,
        style,
      ]}
    >
      {icon === true ? (
        <LMInfoButton size={16} onPress={doNothing} style={{ marginTop: 2 }} />
      ) : (
        icon
      )}
      <View style={[s.flx_i, icon ? besideIcon : undefined, isHorizontal && [s.flx_row, s.aife]]}>
        <View style={isHorizontal && s.flx_i}>
          {headline ? (
            <LMText semibold style={[s.f7, headlineStyle]}>
              {headline}
            </LMText>
          ) : null}
          {message ? <LMMarkupText style={[s.f7, bodyStyle]}>{message}</LMMarkupText> : null}
        </View>
        {actions ? <LMMessageActions actions={actions} direction={actionDirection} /> : null}
      </View>
      {ctaButtonText ? (
        <LMButton
          onPress={onCtaButtonPress}
          style={[ctaButton, ctaButtonStyle]}
          textStyle={[s.white, s.f7, ctaButtonTextStyle]}
        >
          {ctaButtonText}
        </LMButton>
      ) : null}
      {dismissable?.onPress ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.close')}
          hitSlop={HIT_SLOP}
          onPress={dismissable.onPress}
          style={[isHorizontal ? s.asc : s.asfs, { marginLeft: 12 }]}
        >
          <CloseIconThicker size={12} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
};
