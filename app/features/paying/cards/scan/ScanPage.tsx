import type { ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';

import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { s } from '#/core/styles/tachyons';

interface Props {
  title: string;
  text: string;
  /** Over the title, on a screen without a header. */
  picture?: ReactNode;
  children?: ReactNode;
  buttons: ReactNode;
}

const filling: ViewStyle = { flexGrow: 1 };

/** The layout of the scan screens: words that scroll, and buttons at the foot. */
export const ScanPage = ({ title, text, picture, children, buttons }: Props) => {
  const edges: Edge[] = picture ? ['top', 'bottom'] : ['bottom'];
  return (
    <SafeAreaView edges={edges} style={[s.flx_i, s.bg_white]}>
      <ScrollView
        contentContainerStyle={[filling, s.pb4, picture ? [s.ph4, s.pt4, s.jcc] : pageMargins]}
      >
        {picture ? (
          <View aria-hidden style={[s.aic, s.mb4]}>
            {picture}
          </View>
        ) : null}
        <LMHeader subheader={text} style={Boolean(picture) && s.tc}>
          {title}
        </LMHeader>
        {children}
      </ScrollView>
      <View style={[s.ph3, s.pt2, s.pb4]}>{buttons}</View>
    </SafeAreaView>
  );
};
