import { useCallback, useEffect, useRef } from 'react';

/** For an answer to ask, when it comes, whether its screen is still there. */
export const useIsMounted = () => {
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return useCallback(() => isMounted.current, []);
};
