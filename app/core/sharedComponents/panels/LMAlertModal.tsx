import { type StyleProp, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { CloseIcon } from '#/core/icons/CloseIcon';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { LMButton } from '../buttons/LMButton';
import { LMModalWrapper } from '../containers/LMModalWrapper';
import { LMText } from '../text/LMText';

interface Props {
  title?: string;
  body?: string;
  /** An empty text leaves the button out. */
  ctaTitle?: string;
  onCtaPress?: () => void;
  onClosePress?: () => void;
  color?: string;
  isError?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const card: ViewStyle = { borderTopLeftRadius: 3, borderTopRightRadius: 3, padding: 0 };
const above: ViewStyle = { zIndex: 9999 };

export const LMAlertModal = ({
  title,
  body,
  ctaTitle = t('sharedComponents.alertModal.ctaTitle'),
  onClosePress,
  onCtaPress = onClosePress,
  isError = false,
  color = isError ? palette.accessory5 : palette.primary,
  style,
  testID,
}: Props) => {
  const textStyle = isError ? s.white : s.black;
  return (
    <LMModalWrapper showCloseButton={false} style={[card, { backgroundColor: color }, style]}>
      <View style={s.pa3} testID={testID}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('sharedComponents.close')}
          // Screen readers have the button that does the same, often called "Close" too.
          aria-hidden={Boolean(ctaTitle) && onCtaPress === onClosePress}
          onPress={onClosePress}
          style={[s.absolute, s.top_0, s.right_0, s.pa3, above]}
        >
          <CloseIcon color={isError ? palette.white : palette.black} size={15} />
        </TouchableOpacity>
        <LMText accessibilityRole="header" style={[s.b, s.tc, s.f1, textStyle]}>
          {title}
        </LMText>
        <LMText style={[s.tc, s.f5, s.mv3, textStyle]}>{body}</LMText>
      </View>
      {ctaTitle ? (
        <View style={[s.pa3, s.pb4, s.br2, s.br__bottom]}>
          <LMButton type={isError ? 'transparent' : 'transparent-dark'} onPress={onCtaPress}>
            {ctaTitle}
          </LMButton>
        </View>
      ) : null}
    </LMModalWrapper>
  );
};
