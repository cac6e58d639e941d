/*
 * Supplies the Spanish wording for signing up: account details, phone verification, personal data,
 * address, a payment method, notifications and the first spending estimate. Error texts sit under
 * reducer.errors by failed operation and then by code, while the notice for a resent code sits
 * beside errors because it reports success. Password feedback is a separate lookup, split into
 * warnings about the current password and suggestions for a better one. Limits quoted in the
 * sentences, such as ages and amounts, are plain text and enforce nothing, so they must follow the
 * real checks.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Password feedback keys are English sentences in lower case with underscores for spaces; hyphens
 * and apostrophes stay, so "This is a top-10 common password" becomes
 * 'this_is_a_top-10_common_password'. Tidying a key would break its match. The 18-year minimum
 * appears in both underAged and under_age, and over_age allows 110 but not 111. The 5 € offer is
 * repeated in joinNuvra and the sheet's subHeader, so change both. Texts with learnMoreLink
 * contain HTML and need a renderer that handles it. REGISTER_STEP_1_FAILURE has no defaultError,
 * unlike the other three error groups. The \n escapes in preApprovedSpend.loading set its line
 * breaks.
 */
export const register: LocaleTable = {
  titles: {
    onboarding: 'Crea una cuenta nueva',
    verify: 'Confirma tu móvil',
    details: 'Completa tu perfil',
  },
  onboardingScreen: {
    email: 'Correo electrónico',
  },
  button: {
    continue: 'Continuar',
  },
  addCard: {
    header: 'Añade una forma de pago',
    skip: 'Saltar este paso, la añadiré más tarde',
  },
  addNewCard: {
    header: 'Añade una forma de pago',
    subHeader: 'Si añades ahora una forma de pago, comprar te resultará más fácil.',
    skip: 'Saltar este paso, la añadiré más tarde',
  },
  address: {
    header: 'Tu dirección',
  },
  form: {
    header: 'Crear cuenta',
    emailPlaceholder: 'Correo electrónico',
    passwordPlaceholder: 'Contraseña',
  },
  passwordStrengthFeedback: {
    warning: {
      straight_rows_of_keys_are_easy_to_guess:
        'Las filas de teclas seguidas son fáciles de adivinar',
      short_keyboard_patterns_are_easy_to_guess:
        'Los patrones de teclado cortos son fáciles de adivinar',
      repeats_like_aaa_are_easy_to_guess: 'Las repeticiones como “aaa” son fáciles de adivinar',
      repeats_like_abcabcabc_are_only_slightly_harder_to_guess_than_abc:
        'Las repeticiones como “abcabcabc” son casi tan fáciles de adivinar como “abc”',
      sequences_like_abc_or_6543_are_easy_to_guess:
        'Las secuencias como “abc” o “6543” son fáciles de adivinar',
      recent_years_are_easy_to_guess: 'Los años recientes son fáciles de adivinar',
      dates_are_often_easy_to_guess: 'Las fechas suelen ser fáciles de adivinar',
      'this_is_a_top-10_common_password': 'Es una de las 10\u00a0contraseñas más usadas',
      'this_is_a_top-100_common_password': 'Es una de las 100\u00a0contraseñas más usadas',
      this_is_a_very_common_password: 'Es una contraseña muy habitual',
      this_is_similar_to_a_commonly_used_password: 'Se parece a una contraseña muy habitual',
      a_word_by_itself_is_easy_to_guess: 'Una sola palabra es fácil de adivinar',
      names_and_surnames_by_themselves_are_easy_to_guess:
        'Un nombre o un apellido solos son fáciles de adivinar',
      common_names_and_surnames_are_easy_to_guess:
        'Los nombres y apellidos comunes son fáciles de adivinar',
    },
    suggestions: {
      use_a_few_words_avoid_common_phrases: 'Usa varias palabras y evita las frases hechas',
      no_need_for_symbols_digits_or_uppercase_letters:
        'No hacen falta símbolos, números ni mayúsculas',
      add_another_word_or_two_uncommon_words_are_better:
        'Añade una o dos palabras más. Mejor si son poco comunes.',
      use_a_longer_keyboard_pattern_with_more_turns:
        'Usa un patrón de teclado más largo y con más giros',
      avoid_repeated_words_and_characters: 'Evita repetir palabras y caracteres',
      avoid_sequences: 'Evita las secuencias',
      avoid_recent_years: 'Evita los años recientes',
      avoid_years_that_are_associated_with_you: 'Evita los años que tengan que ver contigo',
      avoid_dates_and_years_that_are_associated_with_you:
        'Evita las fechas y los años que tengan que ver contigo',
      "capitalization_doesn't_help_very_much": 'Las mayúsculas no ayudan mucho',
      'all-uppercase_is_almost_as_easy_to_guess_as_all-lowercase':
        'Todo en mayúsculas es casi tan fácil de adivinar como todo en minúsculas',
      "reversed_words_aren't_much_harder_to_guess":
        'Las palabras al revés no son mucho más difíciles de adivinar',
      "predictable_substitutions_like_'@'_instead_of_'a'_don't_help_very_much":
        'Los cambios previsibles, como “@” en lugar de “a”, no ayudan mucho',
    },
  },
  nameContainer: {
    subHeader: 'Escribe tus datos tal como aparecen en tu documento de identidad.',
    DOB: 'Fecha de nacimiento',
    errors: {
      underAged: 'Debes tener al menos 18\u00a0años para usar {{appName}}.',
    },
    givenNamePlaceholder: 'Nombre',
    middleNamePlaceholder: 'Segundo nombre',
    onboardingHeader: 'Tus datos',
    otherNamesPlaceholder: 'Otros nombres',
    surnamePlaceholder: 'Apellidos',
    addressPlaceholder: 'Domicilio',
    tickBox:
      'Marca esta casilla para recibir por correo electrónico y notificaciones push ofertas, novedades y anuncios especiales de {{appName}} o de nuestros socios',
    agreeContinue: 'Continuar',
    nationalIdPlaceholder: 'DNI o NIE',
  },
  registerAddressBottomSheet: {
    residentialAddress: 'Introduce tu domicilio',
    confirmAddress: 'Confirmar dirección',
    selectState: 'Elige una provincia',
  },
  registerSkipBottomSheet: {
    header: '¿Seguro que quieres volver atrás?',
    body: 'Si vuelves al paso anterior, no podrás usar el correo electrónico ni el móvil que acabas de verificar.',
    goBack: 'Sí, volver atrás',
    continue: 'No, completar mi perfil',
  },
  pushNotifications: {
    header: 'No te pierdas lo importante',
    subHeader:
      'Activa las notificaciones y te recordaremos tus próximos pagos. También recibirás ofertas especiales de nuestros minoristas.',
    allowNotifications: 'Permitir notificaciones',
    enableNotifications: 'Activar notificaciones',
    offer: 'Solo por tiempo limitado, hasta un 25\u00a0% de descuento...',
    skip: 'Saltar este paso, las activaré más tarde',
    noThanks: 'No, gracias',
    sendNotifications: '{{appName}} quiere enviarte notificaciones push',
    specialOffers:
      'No te pierdas las ofertas especiales de nuestros minoristas ni nuestros consejos y trucos',
  },
  preApprovedSpend: {
    loading: 'Un momento.\nEstamos calculando cuánto\npuedes pagar en 3 plazos',
    header: '¡Ya puedes hacer tu primera compra! 🥇',
    subHeader: 'Disponible para gastar en 3 plazos (estimación)',
    'subHeader-GB': 'Importe disponible de hasta',
    uniqueHeader: 'Este importe es solo tuyo',
    unique:
      'Consulta tu importe disponible en la app o en la web de {{appName}}. Puede cambiar según varios factores.',
    fyiHeader: 'Ten en cuenta',
    fyi: 'Algunos minoristas pueden poner límites de gasto más bajos.',
    start: 'Empezar a comprar',
    setupCard: 'Configurar la tarjeta {{appName}}',
    nuvraOptIn: {
      joinNuvra:
        "Únete gratis a Nuvra Rewards y consigue <b>5\u00a0€ de descuento en tu primera compra</b> <a href='{{learnMoreLink}}'>Más información</a>",
      learnMore: "<a href='{{learnMoreLink}}'>Más información</a>",
      learnMoreBottomSheet: {
        header1: 'Nuvra Rewards',
        header2: 'Gana puntos, consigue recompensas',
        subHeader:
          'Únete gratis y consigue <b>5\u00a0€ de descuento en tu primera compra</b>. Además, en cada compra de más de 40\u00a0€ ganarás <b>40\u00a0puntos</b> con el último pago.',
        benefits: 'Tus ventajas {{tierName}}',
      },
    },
  },
  verifyContainer: {
    codeInputPlaceholder: 'Código del SMS',
    onboardingHeader: 'Introduce el código del SMS',
    resendSMS: 'Reenviar código por SMS',
    enterCode:
      'Introduce el código de verificación que hemos enviado por SMS al {{countryCode}}\u00a0{{mobileNumber}}',
    invalidNumber: 'Introduce un código válido',
  },
  reducer: {
    errors: {
      REGISTER_ERROR: {
        account_disabled: 'Esta cuenta está desactivada.',
        conflict:
          'Vaya, parece que ya tienes una cuenta de {{appName}} con este correo electrónico. Inicia sesión en esa cuenta.',
        email_exists_in_another_region: 'Usa otro correo electrónico, este ya está en uso.',
        existing_phone_number:
          'Vaya, parece que ya tienes una cuenta de {{appName}}. Vuelve atrás e inicia sesión con el correo electrónico con el que la creaste.',
        failed_to_send_sms_verification_code: 'No se ha podido enviar el código por SMS.',
        invalid_email_address: 'Este correo electrónico no es válido.',
        invalid_email: 'Introduce un correo electrónico válido',
        invalid_mobile: 'Introduce un número de móvil válido',
        invalid_new_password: 'Tu contraseña no es válida.',
        invalid_object: 'Introduce un correo electrónico, una contraseña y un móvil válidos.',
        invalid_phone_number: 'Comprueba tu número de móvil e inténtalo de nuevo.',
        weak_password: 'Elige una contraseña más segura.',
        defaultError: 'Lo sentimos, ha habido un problema al crear tu cuenta',
      },
      REGISTER_STEP_1_FAILURE: {
        invalid_date: 'Introduce una fecha válida con el año completo, por ejemplo, 01/01/1984.',
        no_dob: 'Necesitamos tu fecha de nacimiento.',
        no_given_names: 'Necesitamos tu nombre.',
        invalid_given_names: 'El nombre no es válido. No uses caracteres especiales ni números.',
        invalid_other_given_names:
          'Los otros nombres no son válidos. No uses caracteres especiales ni números.',
        no_surname: 'Necesitamos tus apellidos.',
        invalid_surname: 'Los apellidos no son válidos. No uses caracteres especiales ni números.',
        over_age: 'Lo sentimos, para usar {{appName}} debes tener 110\u00a0años como máximo.',
        under_age: 'Debes tener al menos 18\u00a0años para usar {{appName}}.',
        no_national_id: 'Necesitamos tu DNI o NIE.',
        invalid_national_id: 'El DNI o NIE no es válido. Comprueba que lo has escrito bien.',
      },
      RESEND_VERIFY_FAILURE: {
        failed_to_send_sms_verification_code: 'No se ha podido enviar el código por SMS.',
        registration_not_found:
          'No hemos podido enviar un código nuevo por SMS. Inténtalo de nuevo más tarde.',
        sms_verification_code_generation_not_allowed:
          'Has hecho demasiados intentos. Vuelve a probar más tarde.',
        too_many_requests:
          'Lo sentimos, ahora no podemos reenviar el código. Inténtalo de nuevo más tarde.',
        defaultError:
          'No hemos podido enviar un código nuevo por SMS. Inténtalo de nuevo más tarde.',
      },
      VERIFY_ERROR: {
        password_reset_code_generation_not_allowed:
          'Has hecho demasiados intentos. Vuelve a probar más tarde.',
        registration_not_found: 'El código no es correcto. Inténtalo de nuevo.',
        defaultError: 'No se ha podido verificar. Inténtalo de nuevo.',
        invalid_sms_code: 'El código no es correcto. Inténtalo de nuevo.',
        max_sms_code_attempts: 'Has hecho demasiados intentos. Vuelve a probar más tarde.',
      },
    },
    RESEND_VERIFY_SUCCESS: {
      successNotice: 'Hemos vuelto a enviar el código a tu móvil',
      successNoticeV2: 'Te enviaremos un código nuevo por SMS',
    },
  },
};
