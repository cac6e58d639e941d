import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { MAX_FONT_SCALE } from '#/core/styles/fontScale';
import { s } from '#/core/styles/tachyons';

interface Props {
  editMode: boolean;
  /** Without it there is no link. */
  onToggleEditMode?: () => void;
}

export const PaymentListHeader = ({ editMode, onToggleEditMode }: Props) => (
  <View style={s.mb2}>
    <View style={[s.flx_row, s.aic]}>
      <View style={s.flx_i}>
        <LMHeader headerStyle={s.f3}>
          {t('cards.paymentContainer.selectPaymentMethodsTab')}
        </LMHeader>
      </View>
      {onToggleEditMode ? (
        <LMBlueLink
          I18nId={editMode ? 'payments.list.done' : 'payments.list.edit'}
          onPress={onToggleEditMode}
          style={[s.f6, s.ml3]}
        />
      ) : null}
    </View>
    <LMText
      I18nId="cards.paymentContainer.paymentTitle"
      interpolationValues={{ repayment: t('repayment') }}
      // The list below scrolls by itself, and needs room.
      maxFontSizeMultiplier={MAX_FONT_SCALE}
      style={[s.f6, s.gray40, s.mt2]}
    />
  </View>
);
