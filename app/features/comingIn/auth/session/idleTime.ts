let lastActivity = Infinity;

export const noteActivity = () => void (lastActivity = Date.now());

/** The session is over: nobody is idle. */
export const forgetActivity = () => void (lastActivity = Infinity);

/** Milliseconds since the signed-in consumer last did something. */
export const getIdleTime = () => Date.now() - lastActivity;
