/*
 * Asks whether to skip the check. The button hands over to onSkip, while the link below it goes
 * back to the check and leaves the workflow as it is.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';
import { IdCheckSheet } from './IdCheckSheet';
import { SkipLink } from './SkipLink';

/** `onSkip` closes the sheet too. */
export const IdCheckSkipBottomSheet = ({ onSkip }: { onSkip: () => void }) => {
  // Focus is asked for at the moment of the press, not at render. A second press while the sheet
  // is already closing then does nothing, where it could otherwise go back one screen too far.
  const navigation = useNavigation();
  const goBack = useGoBack();
  return (
    <IdCheckSheet titleId="idCheck.idCheckSkipBottomSheet.header">
      <View style={[s.flx_g1, s.jcsb]}>
        <LMText I18nId="idCheck.idCheckSkipBottomSheet.body" style={[s.f5, s.mt2, s.mb4]} />
        <View>
          <LMButton
            type="primary-dark"
            semiRounded
            I18nId="idCheck.idCheckSkipBottomSheet.skip"
            onPress={() => navigation.isFocused() && onSkip()}
          />
          <SkipLink I18nId="idCheck.idCheckSkipBottomSheet.continue" onPress={goBack} />
        </View>
      </View>
    </IdCheckSheet>
  );
};
