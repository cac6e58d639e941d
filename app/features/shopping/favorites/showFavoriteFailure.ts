import { showToast } from '#/core/sharedComponents/toast/actions';
import { extractAddFavoriteErrorMessage } from './extractAddFavoriteErrorMessage';

export const showFavoriteFailure = (error: unknown) =>
  showToast({ type: 'FAILURE', content: extractAddFavoriteErrorMessage(error) });
