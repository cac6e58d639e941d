/** Milliseconds without activity after which a session ends. The server has then ended it by itself. */
export const INACTIVITY_LIMIT = 3_600_000;

/** Seconds after a log-in in which the app, closed and opened again, logs in without asking. */
export const FRESH_SECONDS = 3600;
