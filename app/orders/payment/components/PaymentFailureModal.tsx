import { FailureModal } from '../../../sharedComponents/panels/FailureModal';
import { useAppDispatch } from '../../../state/hooks';
import { closeOrderErrorModal } from '../../actions';

export const PaymentFailureModal = ({ modalErrorText }: { modalErrorText: string }) => {
  const dispatch = useAppDispatch();
  return <FailureModal message={modalErrorText} onClose={() => dispatch(closeOrderErrorModal())} />;
};
