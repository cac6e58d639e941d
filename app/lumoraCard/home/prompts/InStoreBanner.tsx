/*
 * Presents one card prompt as a dismissable message, with an optional picture, headline and
 * actions. What to say comes from the caller, while dismissal goes through the prompt itself.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { captureException } from '../../../../platform/measuring/crashReporting';
import { LMMessage } from '../../../sharedComponents/panels/LMMessage';
import type {
  LMActionDirection,
  LMMessageAction,
} from '../../../sharedComponents/panels/LMMessage.types';
import { s } from '../../../styles/tachyons';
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

/**
 * Takes out what the message shouldn't receive as it is; the rest is spread onto `LMMessage`
 * unchanged.
 */
export const InStoreBanner = ({ prompt, picture, noNearbyStore, ...content }: Props) => {
  const dismiss = () => {
    // Comes before the dismissal, so that the layout change it animates is the banner's going.
    animateNextLayout();
    // Nobody awaits this promise, so a rejection is sent to crash reporting instead of going
    // unhandled.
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
