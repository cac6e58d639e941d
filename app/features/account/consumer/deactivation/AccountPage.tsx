import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ContainerLoader } from '#/core/sharedComponents/containers/ContainerLoader';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  /** Text ids, as the paragraphs are. */
  header: string;
  paragraphs?: string[];
  children?: ReactNode;
  /** At the foot of the screen, or after a text that is longer than it. */
  buttons: ReactNode;
  isLoading?: boolean;
}

/** What the screens for closing and reopening an account have in common. */
export const AccountPage = ({ header, paragraphs = [], children, buttons, isLoading }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      style={s.flx_i}
      contentContainerStyle={[pageMargins, { flexGrow: 1, paddingBottom: sizes.pb4 + bottom }]}
    >
      <LMTitleText I18nId={header} />
      {isLoading ? (
        <ContainerLoader />
      ) : (
        <>
          {paragraphs.map(id => (
            <LMText key={id} I18nId={id} style={[s.f5, s.mt3]} />
          ))}
          {children}
          <View style={[s.pt4, { marginTop: 'auto', gap: sizes.mt3 }]}>{buttons}</View>
        </>
      )}
    </ScrollView>
  );
};
