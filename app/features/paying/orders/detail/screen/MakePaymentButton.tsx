import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { barButton } from './styles';

interface Props {
  onPress: () => void;
  /** It shares its row. */
  narrow?: boolean;
}

export const MakePaymentButton = ({ onPress, narrow = false }: Props) => (
  <LMButton
    I18nId="orders.orderContainer.makeAPayment"
    buttonV2={!narrow}
    onPress={onPress}
    style={barButton}
    testID="makePaymentButton"
  />
);
