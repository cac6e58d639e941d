import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { s } from '#/core/styles/tachyons';

interface Props {
  onClose: () => void;
  closeTestID?: string;
  /** Stands in the room that the texts and buttons leave. Let it shrink. */
  picture: ReactNode;
  children: ReactNode;
  isOnPrimary?: boolean;
}

const MIN_PICTURE_HEIGHT = 80;

/** A full page that offers one thing and can be closed. */
export const PromptPage = ({ onClose, closeTestID, picture, children, isOnPrimary }: Props) => (
  <SafeAreaView style={[s.flx_i, isOnPrimary ? s.bg_primary : s.bg_white]}>
    <LMCloseButton relative onPress={onClose} testID={closeTestID} style={[s.asfe, s.ph2, s.pt2]} />
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[s.flx_g1, s.ph4, s.pb4]}
      style={s.flx_i}
    >
      <View style={[s.flx_i, s.mb3, { minHeight: MIN_PICTURE_HEIGHT }]}>
        <View style={[s.absolute_fill, s.aic, s.jcc]}>{picture}</View>
      </View>
      {children}
    </ScrollView>
  </SafeAreaView>
);
