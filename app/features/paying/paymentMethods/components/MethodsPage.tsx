import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { t } from '#/core/i18n/I18n';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { s } from '#/core/styles/tachyons';

interface Props {
  titleId: string;
  isLoading?: boolean;
  /** Stays at the bottom while the rest scrolls. */
  button?: ReactNode;
  children: ReactNode;
}

export const MethodsPage = ({ titleId, isLoading, button, children }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <LMLoadingContainer
      isLoading={isLoading}
      header={<LMHeader headerStyle={[s.mh3, s.mb3]}>{t(titleId)}</LMHeader>}
      style={[s.pa0, { paddingBottom: bottom }]}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={s.flx_i}
        contentContainerStyle={[s.ph3, s.pt2, s.pb3]}
      >
        {children}
      </ScrollView>
      {button ? <View style={s.pa3}>{button}</View> : null}
    </LMLoadingContainer>
  );
};
