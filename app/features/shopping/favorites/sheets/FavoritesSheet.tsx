import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';

type Props = ComponentProps<typeof LMBottomSheet>;

export type SheetRouteProps = Pick<Props, 'navigation'>;

/** The kit's sheet with a title and a close button, clear of the home indicator. */
export const FavoritesSheet = ({ children, ...sheet }: Props) => (
  <LMBottomSheet {...sheet} hidePill showCloseButton>
    <View style={{ paddingBottom: useSafeAreaInsets().bottom }}>{children}</View>
  </LMBottomSheet>
);
