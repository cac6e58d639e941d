/*
 * Supplies the Spanish wording for identity verification, from choosing a document and filling in
 * its fields through to success, failure, retry and skipping. Texts are grouped by step, and
 * several groups repeat the same wording under their own keys, so changing one copy leaves the
 * others as they were. Suffixes such as _NZ and _AU mark country variants beside a general text,
 * and these can differ in substance: the New Zealand preview names two accepted documents, the
 * general one three. The error texts under reducer are grouped first by failure string and then by
 * reason, with defaultError beside the specific one.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Many sentences are split into numbered pieces, so word order and edge spaces matter. In
 * biometric.description, section5a, section5b and section5c join as "Para continuar, envía " +
 * "un" + " documento de identidad más.", with the spaces held by the outer pieces. The helpCopy
 * pieces of idCheckFailed carry no edge spaces, so plain joining would run "el" into "Centro".
 * failureHint ends in a space and failureHint2 starts with a full stop, leaving room for a name
 * between them. Keys such as 'idCheck/VERIFY_LICENCE_FAILURE' need quotes because of the slash,
 * and a lookup must match them exactly.
 */
export const idCheck: LocaleTable = {
  title: 'Verificación de identidad',
  titleV2: 'Verifica tu identidad',
  skip: 'Saltar, lo haré cuando vaya a comprar',
  countrySearch: {
    placeHolder: 'Buscar país',
    noResults: 'No hay resultados',
  },
  idCheckFailed: {
    header: 'La verificación no ha funcionado',
    headerV2: 'No hemos podido verificar tu identidad',
    description:
      'Puedes seguir usando la app de {{appName}}, pero necesitamos 1\u00a0documento de identidad más antes de que hagas una compra.\n\nPulsa “Continuar” para ver qué documentos aceptamos.',
    verifyIdentity_NZ:
      'No hemos podido verificar tu identidad. Puedes seguir usando la app de {{appName}}, pero tenemos que verificar tu perfil antes de que hagas una compra.',
    verifyIdentity:
      'No hemos podido verificar tu identidad. Tenemos que verificar tu perfil para que puedas seguir comprando con {{appName}}.',
    verifyFailed:
      'No hemos podido verificar tu identidad.\n\nPuedes seguir usando la app de {{appName}}, pero tienes que verificar tu perfil antes de hacer una compra.',
    requirementCopy1: 'Para continuar, tienes que enviar documentos de identidad:',
    doc1: 'uno',
    doc2: 'dos',
    requirementCopy2: 'más.',
    helpCopy1: 'Visita el',
    helpCopy2: 'Centro de ayuda',
    helpCopy3: 'para enviar tus documentos.',
    helpGenericCopy1: 'Por favor,',
    helpGenericCopy2: 'visita el Centro de ayuda',
    helpGenericCopy3: 'para saber cómo verificar tu identidad y seguir comprando con {{appName}}.',
    onContinue: 'Continuar',
    submit: 'Enviar documento',
  },
  passportFormFields: {
    countryOfIssue: 'País de expedición',
    verify: 'Verificar',
    identificationUnavailable:
      'Este documento de identidad no está disponible ahora mismo. Elige otro.',
    dateOfBirth: 'Fecha de nacimiento',
    expiryDate: 'Fecha de caducidad del pasaporte',
    placeholder: {
      passportNumber: 'Número de pasaporte',
      givenNames: 'Nombre',
      otherGivenNames: 'Segundo nombre',
      surname: 'Apellidos',
    },
    validationErrors: {
      givenNames: 'Introduce tu nombre.',
      surname: 'Introduce tus apellidos.',
    },
  },
  idCheckForm: {
    title: 'Verificación de identidad',
    verify: 'Verifica tu cuenta con uno de estos documentos.',
    verifyV2: 'Elige uno de estos documentos para verificar tu identidad.',
    containerTitle: 'Elige tu documento de identidad',
    tabOptions: {
      driverLicence: 'Permiso',
      passport: 'Pasaporte',
      medicare: 'Medicare',
    },
    friendlyIdNames: {
      driverLicence_AU: 'Permiso de conducir australiano',
      driverLicence_NZ: 'Permiso de conducir',
      driverLicence: 'Permiso de conducir',
      medicare: 'Medicare',
      passport_NZ: 'Pasaporte',
      passport: 'Pasaporte',
    },
  },
  idCheckPreview: {
    description:
      'Hace poco hemos incorporado la verificación de identidad para mejorar nuestro servicio.',
    verification_NZ:
      'Antes de que sigas comprando con {{appName}}, tenemos que verificar tu identidad con un permiso de conducir o un pasaporte de Nueva Zelanda. Es muy fácil y solo tendrás que hacerlo una vez.',
    verification:
      'Antes de que sigas comprando con {{appName}}, tenemos que verificar tu identidad con un permiso de conducir australiano, una tarjeta Medicare o un pasaporte. Es muy fácil y solo tendrás que hacerlo una vez.',
    help1: 'Para saber más, ',
    help2: 'visita el Centro de ayuda',
    help3: ' cuando quieras.',
    continue: 'Continuar',
    skip: 'Saltar, lo haré cuando vaya a comprar',
  },
  idCheckSucceeded: {
    congrats: '¡Enhorabuena!',
    idVerified: 'Hemos verificado tu identidad. Ya puedes seguir comprando con {{appName}}.',
    thankyou: '¡Gracias!',
    verified: 'Tu perfil ya está verificado.',
    continue: 'Continuar',
  },
  formFields: {
    state: 'Estado de expedición',
    stateSelector: 'Elige un estado',
    firstName: 'Nombre',
    givenNamePlaceholder: 'Nombre',
    middleName: 'Segundo nombre',
    middleNamePlaceholder: 'Segundo nombre',
    lastName: 'Apellidos',
    surnamePlaceholder: 'Apellidos',
    licenceNumber: 'Número de permiso',
    dlCardNumber: 'Número de tarjeta del permiso de conducir',
    licenceVersion: 'Versión (5b en los permisos antiguos)',
    dob: 'Fecha de nacimiento',
    verify: 'Verificar',
    agreeContinue: 'Aceptar y continuar',
    help: '¿Dónde encuentro estos datos?',
    fullName: 'Nombre completo (tal como aparece en la tarjeta)',
    medicareNumber: 'Número de Medicare',
    referenceNumber: 'Número de referencia',
    cardColour: 'Color de la tarjeta',
  },
  validationErrors: {
    emptyGivenNames: 'Introduce tu nombre.',
    emptySurname: 'Introduce tus apellidos.',
    emptyFullname: 'Introduce tu nombre completo.',
    invalidName: 'El nombre no es válido. No uses caracteres especiales ni números.',
    invalidGivenNames: 'El nombre no es válido. No uses caracteres especiales ni números.',
    invalidFirstName: 'El nombre no es válido. No uses caracteres especiales ni números.',
    invalidOtherGivenNames:
      'Los otros nombres no son válidos. No uses caracteres especiales ni números.',
    invalidMiddleNames: 'El segundo nombre no es válido. No uses caracteres especiales ni números.',
    invalidSurname: 'Los apellidos no son válidos. No uses caracteres especiales ni números.',
    invalidLastName: 'Los apellidos no son válidos. No uses caracteres especiales ni números.',
    invalidMedicareNumber: 'El número de Medicare debe tener exactamente 10\u00a0dígitos.',
    invalidReferenceNumber: 'El número de referencia debe tener exactamente 1\u00a0dígito.',
    invalidExpiryDate: 'Introduce un mes y un año válidos.',
  },
  idCheckSkipBottomSheet: {
    header: '¿Seguro que quieres saltar este paso?',
    body: 'No podrás hacer ninguna compra hasta que lo completes.',
    skip: 'Sí, saltar',
    continue: 'No, verificar mi identidad',
  },
  auCreditHeader: {
    validTo: 'Válido hasta',
    firstNames: 'Nombre',
    middleNames: 'Segundo nombre',
    lastName: 'Apellidos',
    nameMismatch:
      'Este nombre no es el mismo con el que te registraste. Actualizaremos tu perfil para que coincida con tu documento de identidad.',
    dobMismatch:
      'Esta fecha de nacimiento no es la misma con la que te registraste. Actualizaremos tu perfil para que coincida con tu documento de identidad.',
    congrat: '¡Enhorabuena!',
    idSuccess: 'Hemos verificado tu perfil. Ya puedes empezar a comprar con {{appName}}.',
    continue: 'Continuar',
    agree: 'Aceptar y continuar',
    failureHint:
      'No hemos podido verificar tu identidad con la evaluación de la agencia de información crediticia ',
    failureHint2:
      '. Todavía podemos verificarla si introduces aquí arriba los datos de tu documento de identidad.',
    hardIdHint1:
      'Elige uno de estos documentos para verificar tu identidad.\n\n¿No tienes ninguno?',
    editShort: 'Editar',
    legalName: 'Nombre legal',
    hardIdHint2: ' Visita el Centro de ayuda ',
    hardIdHint3: 'para saber de qué otra forma puedes verificar tu perfil.',
    hardIdFooter1:
      'Confirmo que tengo autorización para facilitar estos datos a {{appName}} y doy mi consentimiento para que se comprueben con el emisor del documento o el titular oficial del registro, a través de sistemas de terceros, de acuerdo con las ',
    hardIdFooter2: 'Condiciones del servicio',
    hardIdFooter3: ' y la ',
    hardIdFooter4: 'Política de privacidad',
    hardIdFooter5: '.',
    verify: 'Ya casi está',
    verifyHint:
      'Antes de que compres con {{appName}}, tenemos que hacer una comprobación más de tu identidad.',
    verifyHint2:
      'Al continuar, aceptas que comuniquemos tu nombre, tu domicilio y tu fecha de nacimiento a una agencia de información crediticia y que le pidamos una evaluación de si coinciden con los datos que tiene, para ayudar a verificar tu identidad según la ley australiana de 2006 contra el blanqueo de capitales y la financiación del terrorismo. La agencia puede usar estos datos, y datos similares de otras personas, para preparar la evaluación.\n\nSi lo prefieres, puedes verificar tu identidad con tu documento de identidad pulsando ',
    verifyHint3: 'aquí',
    verifyHint4: '.',
    alert: {
      title: 'No podrás hacer ninguna compra hasta que completes este paso.',
      message: '¿Seguro que quieres saltarlo?',
      skip: 'Saltar',
      cancel: 'Cancelar',
    },
    edit: 'Edita tus datos',
    editButton: 'Editar datos',
    editHint: 'Escribe tus datos tal como aparecen en tu documento de identidad.',
    review: '¿Son correctos estos datos?',
    reviewHint: 'Deben coincidir con tu documento para que podamos verificar tu identidad.',
    address: 'Domicilio',
    failedHeader: 'Envía una foto de tu documento de identidad',
    failedInstruction:
      'No hemos podido verificar tu identidad. Para terminar de configurar tu cuenta de {{appName}}, sube una foto de uno de estos documentos:\n\n• Permiso de conducir australiano\n• Tarjeta Medicare\n• Pasaporte australiano\n• Pasaporte internacional\n\nNo podrás hacer ninguna compra hasta que completes este paso.',
    submit: 'Enviar documentos',
    later: 'Lo haré más tarde',
    verifyFailed: 'No hemos podido verificar tu identidad',
    verifyFailedHint: 'Todavía puedes verificar tu cuenta con tu documento de identidad.',
    verifyGovtId: 'Verificar con documento',
    or: 'o',
    profileHint: 'O, si ves alguna errata, corrígela e intenta verificar tu identidad otra vez.',
    fullNamePlaceholder: 'Nombre y apellidos',
    dobPlaceholder: 'Fecha de nacimiento',
  },
  nzPolicyChange: {
    verifyHint:
      'Antes de que compres con {{appName}}, tenemos que verificar tu identidad con uno de estos documentos:\n\n• Permiso de conducir de Nueva Zelanda\n• Pasaporte de Nueva Zelanda',
    failedInstruction:
      'Para terminar de configurar tu cuenta de {{appName}}, tenemos que verificar tu nombre y tu fecha de nacimiento. Sube una foto de tu permiso de conducir o pasaporte de Nueva Zelanda.\n\nPuedes seguir usando la app, pero no podrás hacer ninguna compra hasta que completes este paso.',
    title: 'Parece que tus datos han cambiado',
    fromProfile: 'Te registraste como',
    licenceDetails: 'Datos de tu permiso de conducir',
    passportDetails: 'Datos de tu pasaporte',
    fullName: 'Nombre completo',
    dob: 'Fecha de nacimiento',
    verifyWithLicence: 'Verificar con los datos del permiso de conducir',
    verifyWithPassport: 'Verificar con los datos del pasaporte',
    licenceUpdateHint:
      'Si la verificación funciona, cambiaremos el nombre de tu cuenta para que coincida con tu permiso de conducir.',
    passportUpdateHint:
      'Si la verificación funciona, cambiaremos el nombre de tu cuenta para que coincida con tu pasaporte.',
  },
  biometric: {
    modal: {
      header: '¡Ya casi está!',
      headerV2: '¡Recibido!',
      notify:
        'Te avisaremos cuando la verificación esté completa. Mientras tanto, date una vuelta por las tiendas de {{appName}}.',
      notifyV2:
        'Te avisaremos cuando hayamos verificado tu documento. Suele tardar unos 2\u00a0minutos.\n\nMientras tanto, puedes seguir configurando tu cuenta de {{appName}}.',
      continue: 'Continuar',
    },
    skip: 'Saltar',
    skipThis: 'Saltar, lo haré cuando vaya a comprar',
    retry: 'Reintentar',
    tryAgainHeader: 'Inténtalo de nuevo',
    tryAgainDescription:
      'Ha habido un error al procesar la foto de tu documento. Comprueba tu conexión y pulsa “Reintentar”.',
    headerFail: 'No hemos podido enviar la verificación',
    headerVerify: 'Verifica tu identidad',
    descriptionVerify:
      'Antes de que compres con {{appName}}, tenemos que verificar un documento de identidad. Solo tendrás que hacerlo una vez.\n\nAceptamos estos documentos con foto:\n• Pasaporte del Reino Unido\n• Pasaporte internacional\n• Permiso de conducir del Reino Unido\n• Permiso de conducir internacional',
    description: {
      section1:
        'Hace poco hemos incorporado la verificación de identidad para mejorar nuestro servicio.',
      section2: 'Para seguir comprando con {{appName}}, tienes que verificar tu cuenta una vez.',
      section3:
        'Puedes hacerlo aquí mismo, en la app de {{appName}}, con un permiso de conducir del Reino Unido o un pasaporte internacional.',
      section4: 'No hemos podido verificar tu identidad para {{appName}}.',
      section5a: 'Para continuar, envía ',
      section5b: 'un',
      section5c: ' documento de identidad más.',
      section6: 'En la página siguiente verás los documentos que aceptamos.',
      section7:
        'Tenemos que verificar tu identidad escaneando tu permiso de conducir o tu pasaporte.',
      section8: 'Es muy fácil y solo tendrás que hacerlo una vez.',
    },
    additionalIdRequired:
      'Para completar el registro de tu cuenta, necesitamos otro documento de identidad.',
    scanId: 'Escanear documento',
    submit: 'Enviar documentos',
    update: 'Actualizar datos',
    chooseId: 'Elige tu documento',
    updateDetails: 'Actualizar datos',
  },
  docType: {
    choose: 'Elige tu documento',
    header: 'Elige tu documento de identidad',
    description: 'Debe ser un documento oficial con foto, no una copia',
    photoId: 'Debe ser un documento oficial con foto',
    passport: 'Pasaporte',
    driverLicence: 'Permiso de conducir',
  },
  resubmitAddress: {
    header: 'Vuelve a enviar tu dirección',
    button: 'Volver a enviar',
  },
  resubmitProfile: {
    header: 'Vuelve a enviar tus datos',
    description: 'Escribe tus datos tal como aparecen en tu documento de identidad.',
    button: 'Continuar',
  },
  verifyAddress: {
    header: 'No podemos verificar tu dirección',
    description: 'Revisa los datos de tu domicilio e inténtalo de nuevo.',
    error:
      'No podemos verificar tu domicilio. Para completar el registro, necesitamos otro documento de identidad.',
    continue: 'Continuar',
    verifying: 'Verificando...',
    verify: 'Verificar',
  },
  reducer: {
    'idCheck/VERIFY_LICENCE_FAILURE': {
      duplicate_identity: 'Otro perfil ya usa estos datos. Revísalos e inténtalo de nuevo.',
      defaultError:
        'Vaya, algo ha salido mal al verificar tu identidad. Inténtalo de nuevo. Sentimos las molestias.',
    },
    'idCheck/VERIFY_MEDICARE_FAILURE': {
      duplicate_identity: 'Otro perfil ya usa estos datos. Revísalos e inténtalo de nuevo.',
      defaultError:
        'Vaya, algo ha salido mal al verificar tu identidad. Inténtalo de nuevo. Sentimos las molestias.',
    },
    'idCheck/VERIFY_PASSPORT_FAILURE': {
      duplicate_identity: 'Otro perfil ya usa estos datos. Revísalos e inténtalo de nuevo.',
      defaultError:
        'Vaya, algo ha salido mal al verificar tu identidad. Inténtalo de nuevo. Sentimos las molestias.',
    },
    rejectedError:
      'No podemos verificar tu identidad con los datos que nos has dado. Revísalos e inténtalo de nuevo, o elige otro documento.',
    defaultSoftCheckError:
      'Para completar el registro de tu cuenta, necesitamos otro documento de identidad.',
  },
};
