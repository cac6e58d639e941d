import { NEW_ACCESS_TOKEN_RECEIVED, NO_STORED_CREDENTIAL } from './actions';
import { endedBy } from './untilSignOut';

/**
 * What was given up for a log-in must not take over its session, nor open a screen in it. A log-in without a password
 * first says that nobody is signed in.
 */
export const untilLogIn = endedBy([NEW_ACCESS_TOKEN_RECEIVED, NO_STORED_CREDENTIAL]);
