import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { TextValues } from '#/core/i18n/I18n';
import { s, sizes } from '#/core/styles/tachyons';
import { LMTitleText } from '../text/LMTitleText';
import { LMKeyboardAwareScrollView } from './LMKeyboardAwareScrollView';

interface Props {
  /** Above the title. */
  picture?: ReactNode;
  titleId?: string;
  titleValues?: TextValues;
  children?: ReactNode;
  /** Stays at the foot of the screen. */
  button?: ReactNode;
}

/** One step of a flow, under a header. */
export const StepPage = ({ picture, titleId, titleValues, children, button }: Props) => (
  <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
    <LMKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      extraScrollHeight={sizes.pa4}
      contentContainerStyle={[s.flx_g1, s.ph3, s.pb3]}
    >
      {picture}
      {titleId ? (
        <LMTitleText I18nId={titleId} interpolationValues={titleValues} style={s.mb3} />
      ) : null}
      {children}
    </LMKeyboardAwareScrollView>
    {button ? <View style={s.pa3}>{button}</View> : null}
  </SafeAreaView>
);
