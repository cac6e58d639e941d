const listeners: (() => boolean)[] = [];

export const onHardwareBack = (listener: () => boolean) => {
  listeners.unshift(listener);
  return () => {
    const index = listeners.indexOf(listener);
    if (index >= 0) listeners.splice(index, 1);
  };
};

let isLeaving = false;

/** Hands the press that is being handled back to the phone. */
export const leaveApp = () => {
  isLeaving = true;
};

/** Android's back button. The last listener is asked first; false when none took the press. */
export const pressHardwareBack = () => {
  isLeaving = false;
  return listeners.slice().some(listener => listener()) && !isLeaving;
};
