import { Modal } from 'react-native';

import { t } from '../../i18n/I18n';
import { LMAlertModal } from '../../sharedComponents/panels/LMAlertModal';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { doCloseFailureModal } from '../actions';
import { getFailureMessage, getIsCompleteAddScanning, getShowFailureModal } from '../selectors';

/** Says why a card wasn't added. A card that only has to be scanned first is no failure yet. */
export const CardFailureModal = () => {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(getShowFailureModal);
  const message = useAppSelector(getFailureMessage);
  const isScanning = useAppSelector(getIsCompleteAddScanning);
  if (!isOpen || !message || isScanning) return null;

  const close = () => dispatch(doCloseFailureModal());
  return (
    <Modal transparent statusBarTranslucent onRequestClose={close}>
      <LMAlertModal
        isError
        title={t('orders.paymentFailureModal.whoops')}
        body={message}
        onClosePress={close}
      />
    </Modal>
  );
};
