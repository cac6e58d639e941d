import { View } from 'react-native';

import { ConfettiIcon } from '#/core/icons/ConfettiIcon';
import { LMMegaToast } from '#/core/sharedComponents/panels/LMMegaToast';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  show: boolean;
  onClose: () => void;
}

export const InStoreRenewToast = ({ show, onClose }: Props) => (
  <LMMegaToast
    autoClose
    containerStyle={s.bg_black}
    header={
      <View style={[s.flx_i, s.aic, s.ml4]}>
        <ConfettiIcon />
      </View>
    }
    invertStatusBar
    onClosePress={onClose}
    show={show}
    textColor={palette.white}
  >
    <LMText I18nId="POS.card.inStore.renew.title" style={[s.f2, s.b, s.white, s.tc]} />
    <LMText I18nId="POS.card.inStore.renew.description" style={[s.f6, s.white, s.tc, s.ma3]} />
  </LMMegaToast>
);
