import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMAccordion } from '#/core/sharedComponents/cards/LMAccordion';
import { s, sizes } from '#/core/styles/tachyons';

export interface HelpSectionItem {
  title: string;
  content: ReactNode;
}

interface Props {
  HeaderContent: ReactNode;
  items: HelpSectionItem[];
  FooterContent?: ReactNode;
}

/** A help page: an introduction, questions that unfold, and small print at its foot. */
export const HelpHowItWorks = ({ HeaderContent, items, FooterContent }: Props) => {
  const paddingBottom = useSafeAreaInsets().bottom + sizes.pa3;
  return (
    <ScrollView contentContainerStyle={[s.ph3, { flexGrow: 1, paddingBottom }]} style={s.bg_white}>
      {HeaderContent}
      <LMAccordion style={s.mv3}>
        {items.map(({ title, content }) => (
          <LMAccordion.Section key={title} title={title}>
            {content}
          </LMAccordion.Section>
        ))}
      </LMAccordion>
      <View style={{ marginTop: 'auto' }}>{FooterContent}</View>
    </ScrollView>
  );
};
