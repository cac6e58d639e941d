import { useMemo } from 'react';

import { useIsMounted } from '../helpers/useIsMounted';
import { t } from '../i18n/I18n';
import { showToast } from '../sharedComponents/toast/actions';
import { useAppDispatch } from '../state/hooks';

/** Requests aren't cancelled with their screen: an answer that comes after it must neither show nor navigate. */
export const useVisit = () => {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();

  return useMemo(
    () => ({
      lasts: isMounted,
      tellFailure: (textId: string) => {
        if (isMounted()) dispatch(showToast({ content: t(textId), type: 'FAILURE' }));
      },
    }),
    [dispatch, isMounted],
  );
};
