import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ButtonV2 } from '../page/controls';
import { IdCheckSheet } from './IdCheckSheet';
import { SkipLink } from './SkipLink';

/** `onSkip` closes the sheet too. */
export const IdCheckSkipBottomSheet = ({ onSkip }: { onSkip: () => void }) => {
  const navigation = useNavigation();
  const goBack = useGoBack();
  return (
    <IdCheckSheet titleId="idCheck.idCheckSkipBottomSheet.header">
      <View style={[s.flx_g1, s.jcsb]}>
        <LMText I18nId="idCheck.idCheckSkipBottomSheet.body" style={[s.f5, s.mt2, s.mb4]} />
        <View>
          <ButtonV2
            I18nId="idCheck.idCheckSkipBottomSheet.skip"
            onPress={() => navigation.isFocused() && onSkip()}
          />
          <SkipLink I18nId="idCheck.idCheckSkipBottomSheet.continue" onPress={goBack} />
        </View>
      </View>
    </IdCheckSheet>
  );
};
