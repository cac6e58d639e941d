import type { ScreenProps } from './lazyScreen';

/** Leaves the screen. A second press, while the screen is on its way out, does nothing. */
export const goBackOnce = (navigation: Pick<ScreenProps['navigation'], 'isFocused' | 'goBack'>) => {
  if (navigation.isFocused()) navigation.goBack();
};
