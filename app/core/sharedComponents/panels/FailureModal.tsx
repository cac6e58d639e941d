import { Modal } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMAlertModal } from './LMAlertModal';

interface Props {
  message: string;
  onClose: () => void;
}

/** Says, over the whole screen, why a payment or a payment method failed. */
export const FailureModal = ({ message, onClose }: Props) => (
  <Modal transparent statusBarTranslucent onRequestClose={onClose}>
    <LMAlertModal
      isError
      title={t('orders.paymentFailureModal.whoops')}
      body={message}
      onClosePress={onClose}
    />
  </Modal>
);
