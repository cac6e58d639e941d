import type { LocaleTable } from '../LocaleTable';

export const sharedComponents: LocaleTable = {
  back: 'Volver',
  tryAgain: 'Inténtalo de nuevo',
  crp: 'Política de información crediticia',
  preferredPayment: 'Forma de pago preferida',
  privacy: 'Privacidad',
  privacyPolicy: 'Política de privacidad',
  termsOfService: 'Condiciones del servicio',
  installmentAgreement: 'Condiciones de la autorización de pago',
  cardAgreement: 'Contrato de la tarjeta',
  cardAccountDisclosure: 'Información sobre la cuenta de la tarjeta {{membershipName}}',
  bankAgreement: 'Contrato de la cuenta de tarjeta de Sutton Bank',
  cardSolicitationDisclosure: 'Información previa sobre la tarjeta {{membershipName}}',
  cashbackTerms: 'Devolución de dinero de {{appName}}',
  terms: 'Condiciones',
  termsAgree: 'Aceptar y continuar',
  termsDisagree: 'Rechazar y cerrar',
  termsOfUse: 'Condiciones de uso',
  alertModal: {
    ctaTitle: 'Cerrar',
  },
  fatalError: {
    encountered: 'Ha habido un error grave y no podemos continuar.',
    restartWithTabs: 'Reinicia la app e inténtalo de nuevo, o sigue usando las otras pestañas',
    sorry: 'Lo sentimos mucho...',
    support: 'Ya hemos avisado al equipo técnico y estamos trabajando para resolver el problema.',
  },
  biometricBottomSheet: {
    header: 'Confirma con {{biometricType}}',
  },
  inAppBrowserBottomSheet: {
    buyNowPayLaterTitle: 'Compra ahora. Paga más tarde',
    payBetterTitle: 'Paga en 3 cuotas',
    refreshPage: 'Actualizar página',
    openInBrowser: 'Abrir en el navegador',
    share: 'Compartir',
    shareTitle: 'Corre la voz',
    shareMessage: '¡Me encanta pagar así!',
  },
  mobileInput: {
    hint: 'Te enviaremos un SMS para confirmarlo',
    placeholder: 'Móvil',
    placeholderV2: 'Número de móvil',
  },
  numericKeypad: {
    delete: 'Borrar',
  },
  passwordStrength: {
    good: 'Buena',
    great: 'Muy buena',
    weak: 'Débil',
  },
  paymentDateList: {
    today: 'Hoy',
  },
  securedInput: {
    show: 'MOSTRAR',
    hide: 'OCULTAR',
  },
  validatedDateInput: {
    dd: 'DD',
    mm: 'MM',
    yyyy: 'AAAA',
    yy: 'AA',
  },
  dobHint: {
    hint: 'Verificaremos tu fecha de nacimiento para confirmar tu identidad.',
    hint_us: 'Debes tener al menos 18\u00a0años para usar {{appName}}.',
  },
  close: 'Cerrar',
};
