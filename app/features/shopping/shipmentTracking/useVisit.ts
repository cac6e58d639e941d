import { useMemo } from 'react';

import { useIsMounted } from '#/core/helpers/useIsMounted';
import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch } from '#/core/state/hooks';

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
