import { FailureModal } from '#/core/sharedComponents/panels/FailureModal';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { doCloseFailureModal } from '../actions';
import { getFailureMessage, getIsCompleteAddScanning, getShowFailureModal } from '../selectors';

/** Says why a card wasn't added. A card that only has to be scanned first is no failure yet. */
export const CardFailureModal = () => {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(getShowFailureModal);
  const message = useAppSelector(getFailureMessage);
  const isScanning = useAppSelector(getIsCompleteAddScanning);
  if (!isOpen || !message || isScanning) return null;

  return <FailureModal message={message} onClose={() => dispatch(doCloseFailureModal())} />;
};
