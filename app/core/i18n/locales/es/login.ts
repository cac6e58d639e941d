import type { LocaleTable } from '../LocaleTable';

export const login: LocaleTable = {
  header: 'Hola de nuevo',
  subHeader: 'Inicia sesión para continuar',
  emailPlaceholder: 'Correo electrónico',
  emailAndMobilePlaceholder: 'Correo electrónico o móvil',
  passwordPlaceholder: 'Contraseña',
  passwordReset: 'No sé mi contraseña',
  register: 'No tengo cuenta',
  login: 'Iniciar sesión',
  newSubHeader: 'Inicia sesión para continuar',
  passwordResetRequired: {
    back: 'Volver a iniciar sesión',
    body: 'Hemos detectado actividad inusual en la cuenta. Para protegerla, hay que cambiar la contraseña. Enviaremos un enlace a {{email}} para hacerlo.',
    bodyForPhoneLogin:
      'Hemos detectado actividad inusual en la cuenta. Para protegerla, hay que cambiar la contraseña. Enviaremos un enlace al correo electrónico de la cuenta de {{appName}} para hacerlo.',
    checkEmail: 'Revisa tu correo',
    heading: 'Es hora de cambiar la contraseña',
    secondaryBody: '¿No encuentras el correo?',
    send: 'Enviar enlace por correo',
    tryTo: 'Mira tu bandeja de entrada en unos minutos o ',
    sendAgain: 'vuelve a enviar el correo',
    sentBody: 'Hemos enviado un enlace para cambiar la contraseña a <b>{{email}}</b>.',
    sentBodyForPhoneLogin:
      'Hemos enviado un enlace para cambiar la contraseña al correo electrónico de la cuenta de {{appName}}.',
    trash: 'Mira en la carpeta de spam o correo no deseado.',
    success: '¡Enviado!',
    defaultError: 'Algo ha salido mal.',
  },
  decline: {
    backToStore: 'Volver a la tienda',
    declineTitle: 'Lo sentimos, ahora mismo no se puede acceder a tu cuenta de {{appName}}',
    declineTitlePassword: 'Lo sentimos, ahora no podemos restablecer tu contraseña',
    declineBody:
      'Ha habido demasiados intentos de inicio de sesión. Vuelve a probar más tarde.\n\nPara saber más, visita nuestro ',
    declineBodyPassword:
      'Ha habido demasiados intentos de restablecer tu contraseña. Vuelve a probar más tarde.\n\nPara saber más, visita nuestro ',
    helpCenter: 'Centro de ayuda',
    helpCentre: 'Centro de ayuda',
  },
  quickLoginOptions: {
    header: '¿Quieres entrar más rápido?',
    subHeader:
      'Con {{authenticationMethod}} o un PIN podrás entrar más rápido en {{appName}} la próxima vez.',
    subHeaderBiometricsOnly:
      'Con {{authenticationMethod}} podrás entrar más rápido en {{appName}} la próxima vez.',
    subHeaderPinOnly: 'Con un PIN podrás entrar más rápido en {{appName}} la próxima vez.',
    skip: 'Saltar este paso, lo haré más tarde',
    enableBiometrics: 'Activar {{authenticationMethod}}',
    codeSetup: 'Crear un PIN',
  },
  androidFingerprintLoginScreen: {
    normal: 'Toca el sensor para iniciar sesión',
    warn: 'Inténtalo de nuevo.',
    success: '¡Hecho!',
    description: 'Entra más rápido en tu cuenta con {{authenticationMethod}}.',
    touchSensor: 'Toca ahora el sensor de {{authenticationMethod}}',
    onCancel: 'No, gracias, iniciaré sesión de otra forma',
  },
  biometricsRegistrationContainer: {
    loginMethod: 'Inicio de sesión con {{authenticationMethod}}',
    enableMethod: 'Para entrar aún más rápido, activa el acceso con {{authenticationMethod}}',
    enableButton: 'Activar {{authenticationMethod}}',
    skip: 'No, gracias',
  },
  pinCodeLoginContainer: {
    subHeading: 'Introduce tu PIN de 4\u00a0dígitos',
    forgotCode: 'He olvidado mi PIN',
    useBiometrics: 'Usar {{authenticationMethod}}',
    incorrectPin: 'PIN incorrecto',
  },
  pinCodePromptContainer: {
    pinSetup: 'Crea un PIN',
    quickLogin: 'Elige un PIN de 4\u00a0dígitos para entrar más rápido.',
    codeSetup: 'Crear PIN',
    skip: 'No, gracias',
  },
  pinCodeRegistrationContainer: {
    mismatchHeading: 'El PIN no coincide',
    mismatchHeadingV1: 'El PIN no coincide',
    mismatchSubHeading: 'Vuelve a introducir el PIN',
    heading: 'Crea tu PIN',
    headingV1: 'Crea un PIN',
    showConfirmationHeadingV1: 'Confirma tu PIN',
    showConfirmationSubHeading: 'Vuelve a introducir tu PIN',
    showConfirmationSubHeadingV1: 'Repite tu PIN de 4\u00a0dígitos',
    subHeading: 'Introduce un PIN de 4\u00a0dígitos',
    subHeadingV1: 'Introduce un PIN de 4\u00a0dígitos',
    cancel: 'Cancelar',
    skip: 'Saltar este paso, lo haré más tarde',
  },
};
