import type { LocaleTable } from '../LocaleTable';

export const register: LocaleTable = {
  titles: {
    onboarding: 'Crea un account',
    verify: 'Conferma il cellulare',
    details: 'Completa il profilo',
  },
  onboardingScreen: {
    email: 'Indirizzo e-mail',
  },
  button: {
    continue: 'Continua',
  },
  addCard: {
    header: 'Aggiungi un metodo di pagamento',
    skip: 'Salta questo passaggio, lo farò più tardi',
  },
  addNewCard: {
    header: 'Aggiungi un metodo di pagamento',
    subHeader: 'Se lo aggiungi ora, alla cassa sarà tutto più facile.',
    skip: 'Salta questo passaggio, lo farò più tardi',
  },
  address: {
    header: 'Il tuo indirizzo',
  },
  form: {
    header: 'Crea un account',
    emailPlaceholder: 'E-mail',
    passwordPlaceholder: 'Password',
  },
  passwordStrengthFeedback: {
    warning: {
      straight_rows_of_keys_are_easy_to_guess: 'Le file di tasti vicini sono facili da indovinare',
      short_keyboard_patterns_are_easy_to_guess:
        'Gli schemi brevi sulla tastiera sono facili da indovinare',
      repeats_like_aaa_are_easy_to_guess: 'Le ripetizioni come “aaa” sono facili da indovinare',
      repeats_like_abcabcabc_are_only_slightly_harder_to_guess_than_abc:
        'Le ripetizioni come “abcabcabc” sono appena più difficili da indovinare di “abc”',
      sequences_like_abc_or_6543_are_easy_to_guess:
        'Le sequenze come abc o 6543 sono facili da indovinare',
      recent_years_are_easy_to_guess: 'Gli anni recenti sono facili da indovinare',
      dates_are_often_easy_to_guess: 'Le date sono spesso facili da indovinare',
      'this_is_a_top-10_common_password': 'È una delle 10\u00a0password più comuni',
      'this_is_a_top-100_common_password': 'È una delle 100\u00a0password più comuni',
      this_is_a_very_common_password: 'È una password molto comune',
      this_is_similar_to_a_commonly_used_password: 'È simile a una password molto usata',
      a_word_by_itself_is_easy_to_guess: 'Una sola parola è facile da indovinare',
      names_and_surnames_by_themselves_are_easy_to_guess:
        'Un nome o un cognome da solo è facile da indovinare',
      common_names_and_surnames_are_easy_to_guess:
        'I nomi e i cognomi comuni sono facili da indovinare',
    },
    suggestions: {
      use_a_few_words_avoid_common_phrases: 'Usa più parole ed evita le frasi comuni',
      no_need_for_symbols_digits_or_uppercase_letters:
        'Simboli, cifre e maiuscole non sono indispensabili',
      add_another_word_or_two_uncommon_words_are_better:
        'Aggiungi una o due parole, meglio se poco comuni.',
      use_a_longer_keyboard_pattern_with_more_turns:
        'Usa uno schema di tasti più lungo e meno regolare',
      avoid_repeated_words_and_characters: 'Evita di ripetere parole e caratteri',
      avoid_sequences: 'Evita le sequenze',
      avoid_recent_years: 'Evita gli anni recenti',
      avoid_years_that_are_associated_with_you: 'Evita gli anni legati a te',
      avoid_dates_and_years_that_are_associated_with_you: 'Evita le date e gli anni legati a te',
      "capitalization_doesn't_help_very_much": 'L’iniziale maiuscola non aiuta molto',
      'all-uppercase_is_almost_as_easy_to_guess_as_all-lowercase':
        'Tutto maiuscolo è facile da indovinare quasi quanto tutto minuscolo',
      "reversed_words_aren't_much_harder_to_guess":
        'Le parole al contrario non sono molto più difficili da indovinare',
      "predictable_substitutions_like_'@'_instead_of_'a'_don't_help_very_much":
        'Le sostituzioni prevedibili, come “@” al posto di “a”, non aiutano molto',
    },
  },
  nameContainer: {
    subHeader: 'Inserisci i tuoi dati come compaiono sul documento d’identità.',
    DOB: 'Data di nascita',
    errors: {
      underAged: 'Per usare {{appName}} devi avere almeno 18\u00a0anni.',
    },
    givenNamePlaceholder: 'Nome',
    middleNamePlaceholder: 'Secondo nome',
    onboardingHeader: 'I tuoi dati',
    otherNamesPlaceholder: 'Altri nomi',
    surnamePlaceholder: 'Cognome',
    addressPlaceholder: 'Indirizzo di residenza',
    tickBox:
      'Seleziona questa casella per ricevere offerte, novità e annunci di {{appName}} o dei nostri partner via e-mail e notifiche push',
    agreeContinue: 'Continua',
    nationalIdPlaceholder: 'Codice fiscale',
  },
  registerAddressBottomSheet: {
    residentialAddress: 'Inserisci l’indirizzo di residenza',
    confirmAddress: 'Conferma l’indirizzo',
    selectState: 'Seleziona una provincia',
  },
  registerSkipBottomSheet: {
    header: 'Vuoi davvero tornare indietro?',
    body: 'Se torni al passaggio precedente, non potrai più usare l’indirizzo e-mail e il numero di cellulare che hai appena verificato.',
    goBack: 'Sì, torna indietro',
    continue: 'No, completa il profilo',
  },
  pushNotifications: {
    header: 'Non perderti le cose importanti',
    subHeader:
      'Attiva le notifiche per ricevere i promemoria dei prossimi pagamenti e le offerte dei nostri negozi.',
    allowNotifications: 'Consenti le notifiche',
    enableNotifications: 'Attiva le notifiche',
    offer: 'Solo per poco tempo, sconti fino al 25%...',
    skip: 'Salta questo passaggio, lo farò più tardi',
    noThanks: 'No grazie',
    sendNotifications: '{{appName}} vorrebbe inviarti notifiche push',
    specialOffers: 'Non perderti le offerte dei nostri negozi e i nostri consigli utili',
  },
  preApprovedSpend: {
    loading: 'Attendi.\nStiamo calcolando l’importo\nche puoi spendere in 3\u00a0rate',
    header: 'Puoi fare il tuo primo acquisto! 🥇',
    subHeader: 'L’importo stimato che puoi spendere in 3\u00a0rate è',
    'subHeader-GB': 'Importo disponibile fino a',
    uniqueHeader: 'Questo importo è solo tuo',
    unique:
      'Controlla l’importo disponibile nell’app o sul sito {{appName}}: può cambiare in base a diversi fattori.',
    fyiHeader: 'Buono a sapersi',
    fyi: 'Alcuni negozi possono fissare importi più bassi.',
    start: 'Inizia a fare acquisti',
    setupCard: 'Configura la Carta {{appName}}',
    nuvraOptIn: {
      joinNuvra:
        "Iscriviti gratis a Nuvra Rewards e ricevi <b>5\u00a0€ di sconto sul primo acquisto</b> <a href='{{learnMoreLink}}'>Scopri di più</a>",
      learnMore: "<a href='{{learnMoreLink}}'>Scopri di più</a>",
      learnMoreBottomSheet: {
        header1: 'Nuvra Rewards',
        header2: 'Guadagna punti, ottieni premi',
        subHeader:
          'Iscriviti gratis e ricevi <b>5\u00a0€ di sconto sul primo acquisto</b>. Guadagnerai anche <b>40\u00a0punti</b> con l’ultimo pagamento di ogni acquisto superiore a 40\u00a0€.',
        benefits: 'I tuoi vantaggi {{tierName}}',
      },
    },
  },
  verifyContainer: {
    codeInputPlaceholder: 'Codice SMS',
    onboardingHeader: 'Inserisci il codice SMS',
    resendSMS: 'Invia di nuovo il codice SMS',
    enterCode:
      'Inserisci il codice di verifica che abbiamo inviato via SMS al {{countryCode}}\u00a0{{mobileNumber}}',
    invalidNumber: 'Inserisci un codice valido',
  },
  reducer: {
    errors: {
      REGISTER_ERROR: {
        account_disabled: 'Questo account è stato disattivato.',
        conflict: 'Hai già un account {{appName}} con questa e-mail. Accedi a quell’account.',
        email_exists_in_another_region: 'Usa un’altra e-mail, questa è già in uso.',
        existing_phone_number:
          'Hai già un account {{appName}}. Torna indietro e accedi con l’e-mail che hai usato per crearlo.',
        failed_to_send_sms_verification_code: 'Invio del codice SMS non riuscito.',
        invalid_email_address: 'Questo indirizzo e-mail non è valido.',
        invalid_email: 'Inserisci un indirizzo e-mail valido',
        invalid_mobile: 'Inserisci un numero di cellulare valido',
        invalid_new_password: 'La password non è valida.',
        invalid_object: 'Inserisci un’e-mail, una password e un numero di cellulare validi.',
        invalid_phone_number: 'Controlla il numero di cellulare e riprova.',
        weak_password: 'Scegli una password più sicura.',
        defaultError: 'Non è stato possibile completare la registrazione',
      },
      REGISTER_STEP_1_FAILURE: {
        invalid_date: 'Inserisci una data valida con l’anno completo, per esempio 01/01/1984.',
        no_dob: 'Inserisci la tua data di nascita.',
        no_given_names: 'Inserisci il tuo nome.',
        invalid_given_names: 'Nome non valido. Non deve contenere caratteri speciali o numeri.',
        invalid_other_given_names:
          'Altri nomi non validi. Non devono contenere caratteri speciali o numeri.',
        no_surname: 'Inserisci il tuo cognome.',
        invalid_surname: 'Cognome non valido. Non deve contenere caratteri speciali o numeri.',
        over_age: 'Per usare {{appName}} devi avere al massimo 110\u00a0anni.',
        under_age: 'Per usare {{appName}} devi avere almeno 18\u00a0anni.',
        no_national_id: 'Inserisci il tuo codice fiscale.',
        invalid_national_id: 'Codice fiscale non valido. Controlla che sia corretto.',
      },
      RESEND_VERIFY_FAILURE: {
        failed_to_send_sms_verification_code: 'Invio del codice SMS non riuscito.',
        registration_not_found:
          'Non è stato possibile inviare un nuovo codice SMS. Riprova più tardi.',
        sms_verification_code_generation_not_allowed:
          'Hai superato il numero massimo di tentativi. Riprova più tardi.',
        too_many_requests: 'Al momento non possiamo inviare un altro codice. Riprova più tardi.',
        defaultError: 'Non è stato possibile inviare un nuovo codice SMS. Riprova più tardi.',
      },
      VERIFY_ERROR: {
        password_reset_code_generation_not_allowed:
          'Hai superato il numero massimo di tentativi. Riprova più tardi.',
        registration_not_found: 'Il codice non è corretto. Riprova.',
        defaultError: 'Verifica non riuscita. Riprova.',
        invalid_sms_code: 'Il codice non è corretto. Riprova.',
        max_sms_code_attempts: 'Hai superato il numero massimo di tentativi. Riprova più tardi.',
      },
    },
    RESEND_VERIFY_SUCCESS: {
      successNotice: 'Abbiamo inviato di nuovo il codice al tuo cellulare',
      successNoticeV2: 'Riceverai un nuovo codice via SMS',
    },
  },
};
