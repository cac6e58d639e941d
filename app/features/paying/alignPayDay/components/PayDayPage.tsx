import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

interface Props {
  titleId: string;
  /** Stays at the bottom. */
  button: ReactNode;
  children: ReactNode;
}

export const PayDayPage = ({ titleId, button, children }: Props) => (
  <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
    <ScrollView contentContainerStyle={[s.ph3, s.pb3]} style={s.flx_i}>
      <LMTitleText I18nId={titleId} style={s.mb3} />
      {children}
    </ScrollView>
    <View style={s.pa3}>{button}</View>
  </SafeAreaView>
);
