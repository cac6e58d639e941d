import { type ReactNode, useEffect } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { fireImpression } from '../tracking';
import type { AdEventRecord } from '../types';

/** What every banner takes. */
export interface BannerProps {
  event: AdEventRecord;
  onPress?: () => void;
  imageWidth: number;
  imageHeight: number;
  marginHorizontal?: number;
  /** Counted when the banner is drawn. A carousel that counts by what is in view gives none. */
  impressionUrl?: string;
}

interface Props extends Pick<BannerProps, 'onPress' | 'impressionUrl'> {
  event?: AdEventRecord;
  style?: StyleProp<ViewStyle>;
  testID: string;
  children: ReactNode;
}

/** A link, so that it may hold buttons. */
export const AdPressable = ({ event, impressionUrl, children, ...rest }: Props) => {
  useEffect(() => fireImpression(impressionUrl), [impressionUrl]);
  const label = [t('ads.advertisement'), event?.name, event?.headline].filter(Boolean).join(', ');
  return (
    <TouchableOpacity
      {...rest}
      accessibilityRole="link"
      accessibilityLabel={label}
      activeOpacity={0.7}
    >
      {children}
    </TouchableOpacity>
  );
};
