import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, type StyleProp, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';
import { LMHeader } from '../text/LMHeader';
import { ContainerLoader } from './ContainerLoader';
import { LMContainer } from './LMContainer';

interface Props {
  children?: ReactNode;
  header?: ReactNode;
  subheader?: ReactNode;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The body of a form. While it loads, only the loader is drawn. */
export const LMOnboardingContainer = ({
  children,
  header,
  subheader = '',
  isLoading = false,
  style,
}: Props) => {
  if (isLoading) return <ContainerLoader />;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={sizes.h3}
      style={[s.flx_i, s.bg_white]}
    >
      <ScrollView keyboardShouldPersistTaps="always" keyboardDismissMode="interactive">
        <LMContainer style={[s.flx_i, style]}>
          {header ? <LMHeader subheader={subheader}>{header}</LMHeader> : null}
          {children}
        </LMContainer>
      </ScrollView>
    </KeyboardAvoidingView>
  );
};
