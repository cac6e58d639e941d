/** What the opt-in sheet's events name as the reason for joining the program. */
export const JOIN_TRIGGER = 'Join Group Point Challenge section';
