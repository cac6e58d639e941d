import type { ReactNode } from 'react';
import { View } from 'react-native';

import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import type {
  LMActionDirection,
  LMMessageAction,
} from '#/core/sharedComponents/panels/LMMessage.types';
import { s } from '#/core/styles/tachyons';
import { captureException } from '#/platform/measuring/crashReporting';
import type { CardPrompt } from './types';
import { animateNextLayout } from './usePrompt';

export const PICTURE_SIZE = 40;

export interface BannerContent {
  picture?: ReactNode;
  headline?: string;
  message: string;
  actions?: LMMessageAction[];
  actionDirection?: LMActionDirection;
}

interface Props extends BannerContent {
  prompt: CardPrompt;
  noNearbyStore: boolean;
}

export const InStoreBanner = ({ prompt, picture, noNearbyStore, ...content }: Props) => {
  const dismiss = () => {
    animateNextLayout();
    prompt.dismiss().catch(captureException);
  };
  return (
    <View style={s.mv2} testID="inStoreBanner">
      <LMMessage
        {...content}
        dismissable={{ onPress: dismiss }}
        icon={picture ? <View style={{ marginTop: 2 }}>{picture}</View> : undefined}
        style={[s.mh3, noNearbyStore && s.mt2]}
      />
    </View>
  );
};
