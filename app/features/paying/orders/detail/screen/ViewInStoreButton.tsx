import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';
import { barButton } from './styles';

interface Props {
  onPress: () => void;
  merchantName?: string;
  /** It shares its row. */
  narrow?: boolean;
}

export const ViewInStoreButton = ({ onPress, merchantName, narrow = false }: Props) => (
  <LMButton
    type="transparent-dark"
    I18nId="orders.ghostCardOrderDetails.transactions.viewButton"
    interpolationValues={{
      merchantName:
        merchantName || t('orders.ghostCardOrderDetails.transactions.merchantNameFallback'),
    }}
    buttonV2={!narrow}
    onPress={onPress}
    style={[barButton, s.bg_white]}
  />
);
