import { ScrollView } from 'react-native';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

interface Props extends Pick<ScreenProps, 'navigation'> {
  title: string;
  /** HTML. */
  terms: string;
}

export const PromoWalletTermsBottomSheet = ({ navigation, title, terms }: Props) => (
  <LMBottomSheet fullScreen hidePill showCloseButton navigation={navigation}>
    <ScrollView contentContainerStyle={s.pb4}>
      <LMTitleText style={[s.f3, s.mb3]}>{title}</LMTitleText>
      <LMHtmlText html={terms} lineHeight={{ lineHeight: 24 }} />
    </ScrollView>
  </LMBottomSheet>
);
