import type { StyleProp, ViewStyle } from 'react-native';

/** Times are in seconds. No video plays on an external screen. */
export interface VideoProps {
  source: { uri: string };
  paused?: boolean;
  muted?: boolean;
  repeat?: boolean;
  controls?: boolean;
  /** "none" is drawn as "contain". */
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'none';
  onLoad?: (video: { duration: number }) => void;
  /** About four times a second while it plays, and at its end. */
  onProgress?: (progress: { currentTime: number }) => void;
  onError?: (error: { message?: string }) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const FIT_BY_RESIZE_MODE = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  none: 'contain',
} as const;
