/*
 * Provides the Italian text for recovering an account password: entering an e-mail, choosing how
 * to receive a code, typing it in, answering identity questions and setting a new password. The
 * screen sections hold labels and prompts, while the reducer section turns failures into messages
 * by action type and then by error code. The same code can appear under several actions with
 * wording suited to that step, so a message is identified by the pair and not by the code alone.
 * The keys must match the action and error strings exactly.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * {{sendBy}} lands in mid-sentence after "via", which is why check.email is lower case: the result
 * reads "via e-mail" or "via SMS". The hints show only an ending, so ccHint 4242 asks for the
 * first 6 digits of the card ending in 4242. password_reset_code_generation_not_allowed speaks of
 * a wrong code or an unfinished check under three actions, but of wrong data under
 * EMAIL_RECOVERY_PASSWORD_RESET_FAILURE, where the user answered questions instead. Keep that
 * difference when aligning texts. Where defaultError is present it names no cause, so it can stand
 * in for a code with no entry.
 */
export const passwordReset: LocaleTable = {
  passwordPlaceholder: 'Nuova password',
  emailRecovery: {
    header: 'Verifica la tua identità',
    subheader: 'Rispondi alle domande qui sotto, così sapremo che sei davvero tu.',
    mobilePlaceholder: 'Cellulare che finisce con {{mobileHint}}',
    cardNumberPlaceholder: 'Prime 6\u00a0cifre della carta che finisce con {{ccHint}}',
    resetPasswordSms: 'Hai difficoltà? Verifica via SMS',
  },
  check: {
    title: 'Reimposta la password',
    subheader: 'Inserisci il codice di 6\u00a0cifre che ti abbiamo inviato via {{sendBy}}.',
    email: 'e-mail',
    sms: 'SMS',
    resendVerifyCode: 'Invia di nuovo il codice via {{sendBy}}',
  },
  emailEntry: {
    title: 'Password dimenticata',
    emailPlaceholder: 'E-mail',
  },
  request: {
    title: 'Nuova password',
    instruction: 'Ti invieremo un codice per reimpostare la password.',
    select: 'Come vuoi riceverlo?',
    or: 'OPPURE',
    smsReset: 'SMS AL {{mobile}}',
    emailReset: 'E-MAIL A {{email}}',
  },
  reducer: {
    EMAIL_INFORMATION_FAILURE: {
      'unknown-email': 'Non abbiamo trovato nessun account associato a questa e-mail',
    },
    REQUEST_RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Hai inserito troppe volte un codice errato o non hai completato la verifica.',
      password_reset_code_invalid: 'Il codice non è corretto. Riprova.',
      too_many_requests: 'Al momento non puoi chiedere di reimpostare la password',
      invalid_object: 'Nessun account corrisponde a questa e-mail',
      defaultError: 'Non è stato possibile richiedere una nuova password',
    },
    REQUEST_RESET_PASSWORD_TOKEN_CHECK_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Hai inserito troppe volte un codice errato o non hai completato la verifica.',
      password_reset_code_invalid: 'Il codice non è corretto',
      account_disabled:
        'Per sicurezza abbiamo disattivato il tuo account. Per accedere, contatta {{appName}} su {{helpSite}}.',
      account_closed:
        'Abbiamo chiuso questo account. Per accedere, contatta {{appName}} su {{helpSite}}.',
      invalid_object: 'Nessun account corrisponde a questa e-mail',
      defaultError: 'Non è stato possibile reimpostare la password',
    },
    RESET_PASSWORD_FAILURE: {
      password_reset_code_generation_not_allowed:
        'Hai inserito troppe volte un codice errato o non hai completato la verifica.',
      password_reset_not_allowed: 'Password non valida. Scegline un’altra.',
      too_many_requests: 'Al momento non puoi reimpostare la password',
      account_disabled:
        'Per sicurezza abbiamo disattivato il tuo account. Per accedere, contatta {{appName}} su {{helpSite}}.',
      account_closed:
        'Abbiamo chiuso questo account. Per accedere, contatta {{appName}} su {{helpSite}}.',
      invalid_object: 'Nessun account corrisponde a questa e-mail',
      no_password: 'Inserisci una password.',
      identical_password: 'Non puoi riutilizzare la tua ultima password.',
      defaultError: 'Non è stato possibile reimpostare la password',
    },
    EMAIL_RECOVERY_CHALLENGE_CHECK_FAILURE: {
      password_reset_two_factor_challenges_invalid: 'I dati inseriti non sono corretti. Riprova.',
      password_reset_two_factor_challenges_max_attempts:
        'Hai inserito dati errati troppe volte. Riprova più tardi',
      email_code_not_found: 'Verifica non riuscita. Riprova tra poco.',
      defaultError: 'Non è stato possibile richiedere una nuova password',
    },
    EMAIL_RECOVERY_PASSWORD_RESET_FAILURE: {
      weak_password: 'Scegli una password più sicura.',
      too_many_requests: 'Al momento non puoi reimpostare la password',
      password_reset_code_generation_not_allowed:
        'Hai inserito dati errati troppe volte. Riprova più tardi',
      identical_password: 'Non puoi riutilizzare la tua ultima password.',
      defaultError: 'Non è stato possibile reimpostare la password',
    },
  },
};
