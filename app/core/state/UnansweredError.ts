/** What a flow has asked for has ended without an outcome: why, was recorded there, or the consumer has signed out. */
export class UnansweredError extends Error {}
