/** Under fake timers: lets this much time go by, and all that it sets off. */
export const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

/** Lets everything run that needs no time. */
export const settle = async () => {
  for (let turn = 0; turn < 60; turn += 1) await pass(0);
};
