import { View } from 'react-native';

import { isLargePhone } from '#/core/helpers/screen';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { PageTitle } from '../components/PageTitle';
import type { PageProps } from './pageProps';

const size = isLargePhone ? s.f1 : s.f2;

export const Page0 = ({ style }: PageProps) => (
  <View style={[style, s.jcc]}>
    <PageTitle I18nId="launch.taglines.0.0" style={size} />
    <PageTitle I18nId="launch.taglines.0.1" style={size} />
    <PageTitle I18nId="launch.taglines.0.2" style={size} />
    <LMText I18nId="launch.taglines.footnote" maxFontSizeMultiplier={1.4} style={[s.f5, s.mt3]} />
  </View>
);
