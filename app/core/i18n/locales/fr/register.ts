import type { LocaleTable } from '../LocaleTable';

export const register: LocaleTable = {
  titles: {
    onboarding: 'Créer un compte',
    verify: 'Confirmez votre mobile',
    details: 'Complétez votre profil',
  },
  onboardingScreen: {
    email: 'Adresse e-mail',
  },
  button: {
    continue: 'Continuer',
  },
  addCard: {
    header: 'Ajouter un moyen de paiement',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
  addNewCard: {
    header: 'Ajouter un moyen de paiement',
    subHeader: 'Ajoutez un moyen de paiement dès maintenant pour payer plus facilement.',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
  address: {
    header: 'Votre adresse',
  },
  form: {
    header: 'Créer un compte',
    emailPlaceholder: 'E-mail',
    passwordPlaceholder: 'Mot de passe',
  },
  passwordStrengthFeedback: {
    warning: {
      straight_rows_of_keys_are_easy_to_guess:
        'Les touches qui se suivent sur le clavier sont faciles à deviner',
      short_keyboard_patterns_are_easy_to_guess:
        'Les motifs courts sur le clavier sont faciles à deviner',
      repeats_like_aaa_are_easy_to_guess:
        'Les répétitions comme «\u00a0aaa\u00a0» sont faciles à deviner',
      repeats_like_abcabcabc_are_only_slightly_harder_to_guess_than_abc:
        'Les répétitions comme «\u00a0abcabcabc\u00a0» sont à peine plus difficiles à deviner que «\u00a0abc\u00a0»',
      sequences_like_abc_or_6543_are_easy_to_guess:
        'Les suites comme abc ou 6543 sont faciles à deviner',
      recent_years_are_easy_to_guess: 'Les années récentes sont faciles à deviner',
      dates_are_often_easy_to_guess: 'Les dates sont souvent faciles à deviner',
      'this_is_a_top-10_common_password': 'C’est l’un des 10\u00a0mots de passe les plus courants',
      'this_is_a_top-100_common_password':
        'C’est l’un des 100\u00a0mots de passe les plus courants',
      this_is_a_very_common_password: 'C’est un mot de passe très courant',
      this_is_similar_to_a_commonly_used_password:
        'Ce mot de passe ressemble à un mot de passe courant',
      a_word_by_itself_is_easy_to_guess: 'Un mot seul est facile à deviner',
      names_and_surnames_by_themselves_are_easy_to_guess:
        'Un prénom ou un nom seul est facile à deviner',
      common_names_and_surnames_are_easy_to_guess:
        'Les prénoms et noms courants sont faciles à deviner',
    },
    suggestions: {
      use_a_few_words_avoid_common_phrases:
        'Utilisez plusieurs mots et évitez les expressions courantes',
      no_need_for_symbols_digits_or_uppercase_letters:
        'Les symboles, chiffres et majuscules ne sont pas indispensables',
      add_another_word_or_two_uncommon_words_are_better:
        'Ajoutez un mot ou deux, de préférence peu courants.',
      use_a_longer_keyboard_pattern_with_more_turns:
        'Utilisez un motif de clavier plus long et moins régulier',
      avoid_repeated_words_and_characters: 'Évitez de répéter des mots ou des caractères',
      avoid_sequences: 'Évitez les suites',
      avoid_recent_years: 'Évitez les années récentes',
      avoid_years_that_are_associated_with_you: 'Évitez les années qui ont un lien avec vous',
      avoid_dates_and_years_that_are_associated_with_you:
        'Évitez les dates et les années qui ont un lien avec vous',
      "capitalization_doesn't_help_very_much": 'Une majuscule au début ne protège guère plus',
      'all-uppercase_is_almost_as_easy_to_guess_as_all-lowercase':
        'Tout en majuscules est presque aussi facile à deviner que tout en minuscules',
      "reversed_words_aren't_much_harder_to_guess":
        'Un mot à l’envers n’est guère plus difficile à deviner',
      "predictable_substitutions_like_'@'_instead_of_'a'_don't_help_very_much":
        'Les substitutions prévisibles, comme «\u00a0@\u00a0» au lieu de «\u00a0a\u00a0», ne protègent guère plus',
    },
  },
  nameContainer: {
    subHeader: 'Saisissez vos informations telles qu’elles figurent sur votre pièce d’identité.',
    DOB: 'Date de naissance',
    errors: {
      underAged: 'Vous devez avoir au moins 18\u00a0ans pour utiliser {{appName}}.',
    },
    givenNamePlaceholder: 'Prénom officiel',
    middleNamePlaceholder: 'Deuxième prénom officiel',
    onboardingHeader: 'Vos informations',
    otherNamesPlaceholder: 'Autres prénoms',
    surnamePlaceholder: 'Nom de famille officiel',
    addressPlaceholder: 'Adresse du domicile',
    tickBox:
      'Cochez cette case pour recevoir les offres, les nouveautés et les annonces de {{appName}} ou de nos partenaires par e-mail et notification push',
    agreeContinue: 'Continuer',
    nationalIdPlaceholder: 'Numéro de pièce d’identité',
  },
  registerAddressBottomSheet: {
    residentialAddress: 'Saisissez l’adresse de votre domicile',
    confirmAddress: 'Confirmer l’adresse',
    selectState: 'Sélectionnez une région',
  },
  registerSkipBottomSheet: {
    header: 'Voulez-vous vraiment revenir en arrière\u00a0?',
    body: 'Si vous revenez à l’étape précédente, vous ne pourrez plus utiliser l’adresse e-mail et le numéro de mobile que vous venez de vérifier.',
    goBack: 'Oui, revenir en arrière',
    continue: 'Non, compléter mon profil',
  },
  pushNotifications: {
    header: 'Ne manquez rien d’important',
    subHeader:
      'Activez les notifications pour recevoir un rappel avant vos paiements, ainsi que les offres de nos marchands.',
    allowNotifications: 'Autoriser les notifications',
    enableNotifications: 'Activer les notifications',
    offer: 'Pour une durée limitée, jusqu’à 25\u00a0% de réduction...',
    skip: 'Passer cette étape, je le ferai plus tard',
    noThanks: 'Non merci',
    sendNotifications: '{{appName}} souhaite vous envoyer des notifications push',
    specialOffers: 'Ne manquez pas les offres de nos marchands, ni nos conseils et astuces',
  },
  preApprovedSpend: {
    loading: 'Veuillez patienter.\nNous estimons le montant\ndont vous disposez en 3\u00a0fois',
    header: 'Vous pouvez faire votre premier achat\u00a0! 🥇',
    subHeader: 'Votre montant disponible estimé pour payer en 3\u00a0fois est de',
    'subHeader-GB': 'Montant disponible jusqu’à',
    uniqueHeader: 'Ce montant vous est propre',
    unique:
      'Consultez votre montant disponible dans l’appli ou sur le site {{appName}}\u00a0: il peut évoluer selon plusieurs critères.',
    fyiHeader: 'Bon à savoir',
    fyi: 'Certains marchands fixent des montants plus bas.',
    start: 'Commencer mes achats',
    setupCard: 'Configurer la carte {{appName}}',
    nuvraOptIn: {
      joinNuvra:
        "Rejoignez Nuvra Rewards gratuitement et recevez <b>5\u00a0€ de réduction sur votre premier achat</b> <a href='{{learnMoreLink}}'>En savoir plus</a>",
      learnMore: "<a href='{{learnMoreLink}}'>En savoir plus</a>",
      learnMoreBottomSheet: {
        header1: 'Nuvra Rewards',
        header2: 'Gagnez des points, recevez des récompenses',
        subHeader:
          'Rejoignez le programme gratuitement et recevez <b>5\u00a0€ de réduction sur votre premier achat</b>. Vous gagnerez aussi <b>40\u00a0points</b> au dernier paiement de chaque achat de plus de 40\u00a0€.',
        benefits: 'Vos avantages {{tierName}}',
      },
    },
  },
  verifyContainer: {
    codeInputPlaceholder: 'Code reçu par SMS',
    onboardingHeader: 'Saisissez le code reçu par SMS',
    resendSMS: 'Renvoyer le code par SMS',
    enterCode:
      'Saisissez le code de vérification envoyé par SMS au {{countryCode}}\u00a0{{mobileNumber}}',
    invalidNumber: 'Saisissez un code valide',
  },
  reducer: {
    errors: {
      REGISTER_ERROR: {
        account_disabled: 'Ce compte a été désactivé.',
        conflict:
          'Oups, vous avez déjà un compte {{appName}} avec cet e-mail. Connectez-vous à ce compte.',
        email_exists_in_another_region: 'Utilisez un autre e-mail, celui-ci est déjà pris.',
        existing_phone_number:
          'Oups, vous avez déjà un compte {{appName}}. Revenez en arrière et connectez-vous avec l’e-mail utilisé pour le créer.',
        failed_to_send_sms_verification_code: 'L’envoi du code par SMS a échoué.',
        invalid_email_address: 'Cette adresse e-mail n’est pas valide.',
        invalid_email: 'Saisissez une adresse e-mail valide',
        invalid_mobile: 'Saisissez un numéro de mobile valide',
        invalid_new_password: 'Votre mot de passe n’est pas valide.',
        invalid_object: 'Saisissez un e-mail, un mot de passe et un numéro de mobile valides.',
        invalid_phone_number: 'Vérifiez votre numéro de mobile et réessayez.',
        weak_password: 'Choisissez un mot de passe plus sûr.',
        defaultError: 'Désolés, votre inscription n’a pas abouti',
      },
      REGISTER_STEP_1_FAILURE: {
        invalid_date: 'Saisissez une date valide avec l’année complète, par exemple 01/01/1984.',
        no_dob: 'Indiquez votre date de naissance.',
        no_given_names: 'Indiquez vos prénoms officiels.',
        invalid_given_names:
          'Prénom non valide. Il ne doit contenir ni caractères spéciaux ni chiffres.',
        invalid_other_given_names:
          'Autres prénoms non valides. Ils ne doivent contenir ni caractères spéciaux ni chiffres.',
        no_surname: 'Indiquez votre nom de famille officiel.',
        invalid_surname:
          'Nom de famille non valide. Il ne doit contenir ni caractères spéciaux ni chiffres.',
        over_age: 'Désolés, vous devez avoir 110\u00a0ans au plus pour utiliser {{appName}}.',
        under_age: 'Vous devez avoir au moins 18\u00a0ans pour utiliser {{appName}}.',
        no_national_id: 'Indiquez votre numéro de pièce d’identité.',
        invalid_national_id: 'Numéro de pièce d’identité non valide. Vérifiez qu’il est correct.',
      },
      RESEND_VERIFY_FAILURE: {
        failed_to_send_sms_verification_code: 'L’envoi du code par SMS a échoué.',
        registration_not_found:
          'Nous n’avons pas pu envoyer de nouveau code par SMS. Veuillez réessayer plus tard.',
        sms_verification_code_generation_not_allowed:
          'Vous avez atteint le nombre maximal de tentatives. Veuillez réessayer plus tard.',
        too_many_requests:
          'Désolés, nous ne pouvons pas renvoyer de code pour le moment. Veuillez réessayer plus tard.',
        defaultError:
          'Nous n’avons pas pu envoyer de nouveau code par SMS. Veuillez réessayer plus tard.',
      },
      VERIFY_ERROR: {
        password_reset_code_generation_not_allowed:
          'Vous avez atteint le nombre maximal de tentatives. Veuillez réessayer plus tard.',
        registration_not_found: 'Désolés\u00a0! Ce code est incorrect. Veuillez réessayer.',
        defaultError: 'Vérification impossible. Veuillez réessayer.',
        invalid_sms_code: 'Désolés\u00a0! Ce code est incorrect. Veuillez réessayer.',
        max_sms_code_attempts:
          'Vous avez atteint le nombre maximal de tentatives. Veuillez réessayer plus tard.',
      },
    },
    RESEND_VERIFY_SUCCESS: {
      successNotice: 'Le code a été renvoyé à votre numéro de mobile',
      successNoticeV2: 'Vous allez recevoir un nouveau code par SMS',
    },
  },
};
