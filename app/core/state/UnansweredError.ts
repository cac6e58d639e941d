/** What a flow has asked for has ended without an outcome. The reason was recorded there, or the consumer signed out. */
export class UnansweredError extends Error {}
