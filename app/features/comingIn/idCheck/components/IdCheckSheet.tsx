import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Dimensions, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isSmallPhone, isVerySmallPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { s } from '#/core/styles/tachyons';

const WINDOW_HEIGHT = Dimensions.get('window').height;
const body = { minHeight: 0.3 * WINDOW_HEIGHT, maxHeight: 0.75 * WINDOW_HEIGHT };

/** A question of the identity check, over its form. */
export const IdCheckSheet = ({ titleId, children }: { titleId: string; children: ReactNode }) => (
  <LMBottomSheet
    navigation={useNavigation()}
    title={t(titleId)}
    titleLines={2}
    hidePill
    showCloseButton
  >
    <ScrollView
      bounces={false}
      style={[body, (isSmallPhone || isVerySmallPhone) && s.mb3]}
      contentContainerStyle={[s.flx_g1, { paddingBottom: useSafeAreaInsets().bottom }]}
    >
      {children}
    </ScrollView>
  </LMBottomSheet>
);
