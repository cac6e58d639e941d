/*
 * Announces an in-store renewal in a black toast with confetti, a title and a description. It
 * keeps no state: visibility comes in from the parent, and a press on close goes back out to it.
 */
import { View } from 'react-native';

import { ConfettiIcon } from '../../../icons/ConfettiIcon';
import { LMMegaToast } from '../../../sharedComponents/panels/LMMegaToast';
import { LMText } from '../../../sharedComponents/text/LMText';
import { palette } from '../../../styles/palette';
import { s } from '../../../styles/tachyons';

interface Props {
  /**
   * The parent's to change; nothing in this component sets it.
   */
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
