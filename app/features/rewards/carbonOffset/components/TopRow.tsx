import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  titleId: string;
  /** At the right. */
  children?: ReactNode;
}

export const TopRow = ({ titleId, children }: Props) => (
  <SafeAreaView edges={['top']} style={[s.flx_row, s.aic, s.pr3]}>
    <LMBackButton color={palette.black} onPress={useGoBack()} />
    <LMText
      accessibilityRole="header"
      I18nId={titleId}
      numberOfLines={2}
      style={[s.f5, s.b, s.flx_i, s.mr2]}
    />
    {children}
  </SafeAreaView>
);
