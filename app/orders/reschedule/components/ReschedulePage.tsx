import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMTitleText } from '../../../sharedComponents/text/LMTitleText';
import { s } from '../../../styles/tachyons';

interface Props {
  titleId: string;
  children: ReactNode;
  /** Stays at the foot of the screen. */
  button?: ReactNode;
}

export const ReschedulePage = ({ titleId, children, button }: Props) => (
  <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
    <ScrollView contentContainerStyle={[s.ph3, s.pb3]}>
      <LMTitleText I18nId={titleId} style={s.mb3} />
      {children}
    </ScrollView>
    {button ? <View style={s.pa3}>{button}</View> : null}
  </SafeAreaView>
);
