import { useEffect, useRef } from 'react';

/** For an answer to ask, when it comes, whether its screen is still there. */
export const useIsMounted = () => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current;
};
