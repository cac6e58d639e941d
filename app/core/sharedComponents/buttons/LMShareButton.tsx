import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMLoadingImage } from '../logos/LMLoadingImage';
import { HIT_SLOP } from './hitSlop';

interface Props {
  onPress?: () => void;
  size?: number;
  style?: StyleProp<ViewStyle>;
  /** Drawn in place of the share picture. */
  children?: ReactNode;
}

const picture: ViewStyle = { width: 12, height: 16, marginTop: 6, marginHorizontal: 10 };

const SharePicture = () => (
  <View style={picture}>
    <LMLoadingImage
      source={require('#/core/images/storefronts/sharing.png')}
      style={[s.w_100, s.h_100]}
    />
  </View>
);

export const LMShareButton = ({ onPress, size = 32, style, children }: Props) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t('sharedComponents.inAppBrowserBottomSheet.share')}
    hitSlop={HIT_SLOP}
    onPress={onPress}
    style={[{ width: size, height: size, borderRadius: 12 }, s.bg_gray96, s.aic, s.jcc, style]}
  >
    {children ?? <SharePicture />}
  </Pressable>
);
