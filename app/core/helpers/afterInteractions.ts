/** About as long as a screen takes to slide in. */
const LONGEST_WAIT = 400;

/** Runs work once the app has a free moment. Gives the function that calls it off. */
export const afterInteractions = (run: () => void) => {
  if (typeof requestIdleCallback !== 'function') {
    const timer = setTimeout(run, 0);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(() => run(), { timeout: LONGEST_WAIT });
  return () => cancelIdleCallback(handle);
};
