/**
 * Accepts digits from end to end: '042' passes; '', '-1' and '1.5' fail.
 */
export const numeric = /^\d+$/;
