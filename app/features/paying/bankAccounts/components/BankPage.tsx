/*
 * Lays out a bank account page as a scrolling part with a fixed row of buttons below it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  header?: string;
  subheader?: string;
  isLoading?: boolean;
  /** Stays at the bottom while the rest scrolls. */
  buttons: ReactNode;
  children?: ReactNode;
}

export const BankPage = ({ header, subheader, isLoading = false, buttons, children }: Props) => {
  // Read before the early return, since a hook has to run on every render.
  const { bottom } = useSafeAreaInsets();
  // Loading replaces the whole page, buttons included. The children are unmounted meanwhile and
  // lose their local state.
  if (isLoading) return <LMLoadingContainer isLoading style={s.bg_white} />;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <LMLoadingContainer scroll header={header} subheader={subheader} style={pageMargins}>
        {children}
      </LMLoadingContainer>
      <View style={[s.ph3, s.pt3, { paddingBottom: bottom + sizes.pb3 }]}>{buttons}</View>
    </View>
  );
};
