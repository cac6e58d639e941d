import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { SuccessIllustration } from '../../page/SuccessIllustration';
import { AuPage, ContinueButton } from './AuPage';

export const IdCheckSucceededAu = ({ onContinue }: { onContinue: () => void }) => (
  <AuPage
    titleId="idCheck.auCreditHeader.congrat"
    textId="idCheck.auCreditHeader.idSuccess"
    foot={<ContinueButton onPress={onContinue} />}
  >
    <View style={[s.flx_g1, s.aic, s.jcc, s.mt3]}>
      <SuccessIllustration />
    </View>
  </AuPage>
);
