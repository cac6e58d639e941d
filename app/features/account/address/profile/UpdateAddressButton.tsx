import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';

interface Props {
  isEnabled: boolean;
  isPosting: boolean;
  onPress: () => void;
}

export const UpdateAddressButton = ({ isEnabled, isPosting, onPress }: Props) => (
  <LMButton
    semiRounded
    I18nId={
      isPosting
        ? 'consumer.deliveryAddress.updating'
        : 'consumer.deliveryAddress.updateAddress.submitButton'
    }
    disabled={isPosting || !isEnabled}
    onPress={onPress}
    style={s.mv3}
    testID="confirmAddress"
  />
);
