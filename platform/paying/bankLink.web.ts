import { showAlert } from '../system/alert.web';
import type { PlaidEventListener, PlaidOutcome, TokenConfig } from './bankLink.types';

/** One way through the service's screens. */
interface Play {
  text: string;
  events: string[];
  outcome: PlaidOutcome;
  style?: 'cancel' | 'destructive';
}

const PASSWORD = ['SELECT_INSTITUTION', 'SUBMIT_CREDENTIALS', 'SUBMIT_MFA', 'HANDOFF'];
const OWN_PAGE = ['SELECT_INSTITUTION', 'OPEN_OAUTH', 'CLOSE_OAUTH', 'HANDOFF'];

/** The local back-end knows each bank by its public token. */
const signIn = (text: string, publicToken: string, events = PASSWORD): Play => ({
  text,
  events,
  outcome: { success: { publicToken } },
});

const NEW_LINK = [
  signIn('Bayside Bank', 'bayside'),
  signIn('Harbor Credit Union', 'harbor', OWN_PAGE),
  signIn('Pinecrest Savings (no checking account)', 'empty'),
];

const RENEWED_LINK = [signIn('Sign in to the bank', 'renewed')];

const ENDS: Play[] = [
  {
    text: 'The bank does not answer',
    style: 'destructive',
    events: ['SELECT_INSTITUTION', 'ERROR', 'EXIT'],
    outcome: { exit: { error: { errorCode: 'BANK_UNREACHABLE' } } },
  },
  { text: 'Close', style: 'cancel', events: ['EXIT'], outcome: { exit: {} } },
];

const listeners = new Set<PlaidEventListener>();

const emit = (eventName: string, metadata = {}) =>
  listeners.forEach(listener => listener({ eventName, metadata }));

/** A dialog stands for the service's sign-in flow. */
export const openBankLink = ({ token }: TokenConfig) =>
  new Promise<PlaidOutcome>(resolve => {
    const plays = [...(token.startsWith('update') ? RENEWED_LINK : NEW_LINK), ...ENDS];
    emit('OPEN');
    showAlert(
      'Connect your bank',
      'On a phone, the bank-linking service opens here.',
      plays.map(({ text, style, events, outcome }) => ({
        text,
        style,
        onPress: () => {
          for (const name of events) emit(name, 'exit' in outcome ? outcome.exit.error : undefined);
          resolve(outcome);
        },
      })),
    );
  });

export const onBankLinkEvent = (listener: PlaidEventListener): (() => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
