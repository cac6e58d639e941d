import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { preloadStores } from '../../actions';
import { getCategoriesErrorMessage, getIsFetching } from '../selectors';

/** Only the shop's first load asks for the categories: after a failure nothing else would bring them. */
export const EmptyMenu = () => {
  const dispatch = useAppDispatch();
  const isFetching = useAppSelector(getIsFetching);
  const errorMessage = useAppSelector(getCategoriesErrorMessage);
  if (isFetching) return <LMActivityIndicator style={s.mv4} />;
  return errorMessage ? (
    <LMLoadFailure message={errorMessage} onRetry={() => dispatch(preloadStores())} />
  ) : null;
};
