import { useEffect, useMemo, useRef } from 'react';

import { t } from '../i18n/I18n';
import { showToast } from '../sharedComponents/toast/actions';
import { useAppDispatch } from '../state/hooks';

/** Requests aren't cancelled with their screen: an answer that comes after it must neither show nor navigate. */
export const useVisit = () => {
  const dispatch = useAppDispatch();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return useMemo(
    () => ({
      lasts: () => isMounted.current,
      tellFailure: (textId: string) => {
        if (isMounted.current) dispatch(showToast({ content: t(textId), type: 'FAILURE' }));
      },
    }),
    [dispatch],
  );
};
