import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { s } from '#/core/styles/tachyons';
import { BrandHeading } from './BrandHeading';

interface Props {
  closeButton?: ReactNode;
  children: ReactNode;
  /** Stands at the bottom, whatever the length of the texts. */
  button: ReactNode;
}

export const StoppedLogin = ({ closeButton, children, button }: Props) => (
  <SafeAreaView edges={['top', 'bottom']} style={[s.flx_i, s.bg_white, s.ph3, s.pv3]}>
    {closeButton}
    <ScrollView style={s.flx_i} contentContainerStyle={s.pb3} alwaysBounceVertical={false}>
      <BrandHeading />
      {children}
    </ScrollView>
    {button}
  </SafeAreaView>
);
