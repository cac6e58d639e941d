const listeners = new Set<() => void>();

/** For the stand-ins of native screens, when they close. */
export const tellViewDidAppear = () => listeners.forEach(listener => listener());

export const onViewDidAppear = (listener: () => void) => {
  const tellIfSeen = () => document.visibilityState === 'visible' && listener();
  listeners.add(listener);
  globalThis.document?.addEventListener('visibilitychange', tellIfSeen);
  return () => {
    listeners.delete(listener);
    globalThis.document?.removeEventListener('visibilitychange', tellIfSeen);
  };
};
