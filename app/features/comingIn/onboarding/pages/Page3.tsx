import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PageTitle } from '../components/PageTitle';
import { Pilled } from '../components/Pilled';
import type { PageProps } from './pageProps';

export const Page3 = ({ style }: PageProps) => (
  <View style={style}>
    <PageTitle I18nId="launch.taglines.3.title" />
    <View style={[s.flx_i, s.jcc]}>
      <Pilled I18nId="launch.taglines.3.0" />
      <Pilled I18nId="launch.taglines.3.1" />
      <Pilled I18nId="launch.taglines.3.2" />
      <Pilled I18nId="launch.taglines.3.3" />
      <LMText I18nId="launch.taglines.footnote" maxFontSizeMultiplier={1.4} style={[s.f5, s.mt2]} />
    </View>
  </View>
);
