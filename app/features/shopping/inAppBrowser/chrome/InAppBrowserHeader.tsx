import { Animated, type TextStyle, TouchableOpacity, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { EllipsisIcon } from '#/core/icons/EllipsisIcon';
import { LockIcon } from '#/core/icons/LockIcon';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { BROWSER_HEADER_HEIGHT } from '../constants';
import {
  InAppBrowserNavigationButtons,
  type NavigationButtonsProps,
} from './InAppBrowserNavigationButtons';

interface Props extends NavigationButtonsProps {
  protocol: string;
  hostname: string;
  /** Of the address. */
  opacity: Animated.Value;
  hideMenuButton?: boolean;
  onClosePress: () => void;
  onMenuPress: () => void;
}

/** Its end tells whose it is. A browser cuts only a line's end, so there the line runs the other way. */
const hostStyle: TextStyle = { flexShrink: 1, ...(isWeb && { writingDirection: 'rtl' }) };

export const InAppBrowserHeader = ({
  protocol,
  hostname,
  opacity,
  hideMenuButton,
  onClosePress,
  onMenuPress,
  ...history
}: Props) => (
  <View style={[s.flx_row, s.aic, s.jcsb, s.ph2, { height: BROWSER_HEADER_HEIGHT }]}>
    <View style={s.w_20}>
      <InAppBrowserNavigationButtons {...history} />
    </View>
    <Animated.View
      style={[s.w_60, s.flx_row, s.aic, s.jcc, s.ph2, { opacity }]}
      testID="browserAddress"
    >
      {protocol === 'https:' ? (
        <View style={s.mr1} testID="browserLock">
          <LockIcon size={12} color={palette.gray40} />
        </View>
      ) : null}
      <LMText numberOfLines={1} ellipsizeMode="head" style={[s.f6, hostStyle]}>
        {hostname}
      </LMText>
    </Animated.View>
    <View style={[s.w_20, s.flx_row, s.aic, s.jcfe]}>
      {hideMenuButton ? null : (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('inAppBrowser.labels.menu')}
          onPress={onMenuPress}
          style={s.pa1}
        >
          <EllipsisIcon horizontal size={26} color={palette.black} />
        </TouchableOpacity>
      )}
      <LMCloseButton
        relative
        small
        type="thicker"
        color={palette.black}
        accessibilityLabel={t('inAppBrowser.labels.close')}
        onPress={onClosePress}
      />
    </View>
  </View>
);
