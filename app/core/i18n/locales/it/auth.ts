/*
 * Provides the Italian text for signing in, the two-factor check and the phone's biometric toggle
 * alert. Plain screen labels sit beside messages grouped first by an action-style name and then by
 * an error code, so a failure is looked up by a path of keys, with defaultError as a general
 * sign-in failure text in the same group. Tokens in double braces stay raw here and need values
 * before display.
 */
import type { LocaleTable } from '../LocaleTable';

export const auth: LocaleTable = {
  twoFactorAuthCheck: {
    header: 'Inserisci il codice di verifica',
    subHeader: 'Inserisci il codice di 6\u00a0cifre che ti abbiamo inviato.',
    resendCode: 'Invia di nuovo il codice via {{sendBy}}',
  },
  twoFactorAuthPrompt: {
    header: 'Verifica il tuo account',
    '2faEmail': 'Dobbiamo verificare che sia davvero tu. Come vuoi ricevere il codice di verifica?',
    '2fa': 'Dobbiamo verificare che sia davvero tu. Ti invieremo un codice di verifica.',
    or: 'OPPURE',
    smsReset: 'SMS AL {{mobile}}',
    emailReset: 'E-MAIL A {{email}}',
  },
  actions: {
    PIN_CODE_LOGIN_FAILURE:
      'L’accesso con il PIN non è disponibile al momento. Accedi con e-mail e password.',
  },
  reducer: {
    'auth/LOGIN_ERROR': {
      authentication_failure: 'E-mail o password non corrette, riprova.',
      authentication_failure_mobile: 'Cellulare o password non corretti, riprova.',
      authentication_failure_alternative: 'La password non è corretta, riprova.',
      account_closed:
        'Abbiamo chiuso questo account. Per accedere, contatta {{appName}} su {{helpSite}}.',
      account_suspended:
        'Questo account non è disponibile al momento. Per saperne di più, contatta {{appName}} su {{helpSite}}.',
      account_disabled:
        'Per sicurezza abbiamo disattivato il tuo account. Per accedere, contatta {{appName}} su {{helpSite}}.',
      account_locked:
        'Il tuo account è temporaneamente bloccato, reimposta la password per continuare',
      no_password: 'Inserisci una password.',
      email_exists_in_another_region:
        'Questa e-mail è associata a un account {{appName}} in un altro paese. Crea un account con un’altra e-mail.',
    },
    REQUEST_2FA_VERIFICATION_CODE_FAILURE: {
      verification_code_generation_not_allowed:
        'Hai inserito troppe volte un codice errato o non hai completato la verifica.',
      failed_to_send_sms_verification_code:
        'Non è possibile inviare un codice via SMS al momento. Riprova più tardi.',
    },
    REQUEST_2FA_VERIFICATION_CHECK_FAILURE: {
      invalid_sms_code: 'Il codice non è corretto. Riprova.',
      max_sms_code_attempts:
        'Hai inserito troppe volte un codice errato o non hai completato la verifica.',
      sms_code_not_found: 'Verifica non riuscita. Riprova tra poco.',
    },
    defaultError: 'Non è stato possibile accedere.',
  },
  sagas: {
    doTouchIDToggled: {
      alertHeader: 'Impossibile attivare {{authenticationCopy}}',
      alertBody:
        'Nelle impostazioni del telefono, controlla che {{appName}} possa usare {{authenticationCopy}}.',
      alertButton: 'OK',
    },
  },
};
