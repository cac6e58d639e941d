import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the published layered format. */
export interface LottieDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  layers: object[];
  assets?: object[];
  nm?: string;
  ddd?: number;
  markers?: object[];
}

export interface LottieHandle {
  /** Plays from the start. */
  play(): void;
  /** Stops at the first frame. */
  reset(): void;
}

export interface LottieProps {
  source: LottieDocument;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
  testID?: string;
  onAnimationFinish?: () => void;
  ref?: Ref<LottieHandle>;
}
