import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** Of the texts. */
  group: string;
  /** Android's back button does the same. */
  onButtonPress: () => void;
  buttonV2?: boolean;
  children: ReactNode;
}

/** Where a sign-up ends, or has to wait. */
export const OutcomePage = ({ group, onButtonPress, buttonV2, children }: Props) => {
  useBackButton(onButtonPress);
  return (
    <SafeAreaView edges={['bottom']} style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb3]} style={s.flx_i}>
        <LMTitleText I18nId={`${group}.title`} style={s.mv2} />
        <LMText I18nId={`${group}.description`} style={s.f5} />
        {children}
      </ScrollView>
      <View style={s.pa3}>
        <LMButton
          type="primary-dark"
          semiRounded
          buttonV2={buttonV2}
          I18nId={`${group}.cta`}
          onPress={onButtonPress}
          textStyle={s.f6}
        />
      </View>
    </SafeAreaView>
  );
};
