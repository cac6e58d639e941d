import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMHeader } from '../text/LMHeader';
import { ContainerLoader } from './ContainerLoader';
import { LMContainer } from './LMContainer';
import {
  LMKeyboardAwareScrollView,
  type LMKeyboardAwareScrollViewProps,
} from './LMKeyboardAwareScrollView';

interface Props extends Pick<
  LMKeyboardAwareScrollViewProps,
  'extraScrollHeight' | 'scrollToEnd' | 'onScroll' | 'keyboardShouldPersistTaps'
> {
  isLoading?: boolean;
  children?: ReactNode;
  /** A text is drawn as the kit heading, an element as it is. */
  header?: ReactNode;
  subheader?: ReactNode;
  split?: boolean;
  style?: StyleProp<ViewStyle>;
  scroll?: boolean;
}

/** The body of a screen. Its heading stays while the rest loads. */
export const LMLoadingContainer = ({
  isLoading = false,
  children,
  header,
  subheader,
  split,
  style,
  scroll = false,
  extraScrollHeight,
  scrollToEnd = false,
  onScroll,
  keyboardShouldPersistTaps,
}: Props) => {
  const heading =
    header && !isValidElement(header) ? (
      <LMHeader subheader={subheader} split={split}>
        {header}
      </LMHeader>
    ) : (
      header
    );
  const content = (
    <>
      {heading || null}
      {isLoading ? <ContainerLoader /> : children}
    </>
  );
  return (
    <LMContainer style={[s.pa0, s.flx_i]}>
      {scroll ? (
        <LMKeyboardAwareScrollView
          extraScrollHeight={extraScrollHeight}
          scrollToEnd={scrollToEnd}
          onScroll={onScroll}
          keyboardShouldPersistTaps={keyboardShouldPersistTaps}
          style={s.flx_i}
          // Phones don't scroll a scroll view's own padding along: it would hide the end of the content.
          contentContainerStyle={[s.pa4, style]}
        >
          {content}
        </LMKeyboardAwareScrollView>
      ) : (
        <View style={[s.flx_i, s.pa4, style]}>{content}</View>
      )}
    </LMContainer>
  );
};
