import { View } from 'react-native';

import { s } from '../../sharedComponents/styles/tachyons';
import { PageTitle } from './PageTitle';

/** A title on a badge as wide as its words. */
export const Pilled = ({ I18nId }: { I18nId: string }) => (
  <View style={[s.asfs, s.bg_primary, s.br5, s.ph3, s.pv2, s.mb2]}>
    <PageTitle I18nId={I18nId} style={s.f3} />
  </View>
);
