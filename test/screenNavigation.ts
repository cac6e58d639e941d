import type { ScreenProps } from '#/core/navigation/lazyScreen';

/** What a screen gets that keeps the focus. */
export const screenNavigation = (goBack: () => void) =>
  ({ isFocused: () => true, goBack }) as unknown as ScreenProps['navigation'];
