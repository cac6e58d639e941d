import { View } from 'react-native';

import { isLargePhone } from '#/core/helpers/screen';
import { s } from '#/core/styles/tachyons';
import { PageTitle } from './PageTitle';

/** A title on a badge as wide as its words. */
export const Pilled = ({ I18nId }: { I18nId: string }) => (
  <View style={[s.asfs, s.bg_primary, s.br5, s.ph3, s.mb2, isLargePhone ? s.pv2 : s.pv1]}>
    <PageTitle accessibilityRole="text" I18nId={I18nId} style={isLargePhone ? s.f3 : s.f4} />
  </View>
);
