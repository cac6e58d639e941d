import { FailureModal } from '#/core/sharedComponents/panels/FailureModal';
import { useAppDispatch } from '#/core/state/hooks';
import { closeOrderErrorModal } from '../../actions';

export const PaymentFailureModal = ({ modalErrorText }: { modalErrorText: string }) => {
  const dispatch = useAppDispatch();
  return <FailureModal message={modalErrorText} onClose={() => dispatch(closeOrderErrorModal())} />;
};
