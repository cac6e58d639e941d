import type { LocaleTable } from '../LocaleTable';

export const creditCheck: LocaleTable = {
  optIn: {
    heading: '{{appName}} es cada vez mejor',
    features: {
      1: 'Un importe disponible a tu medida',
      2: 'Sin efecto en tu puntuación de crédito',
      3: 'Decisiones más rápidas',
    },
    buttonText: 'Continuar',
    headline: {
      main: 'Estamos mejorando tu cuenta ',
    },
    secondSheetHeadline: {
      main: 'Acepta la mejora para seguir comprando',
    },
    body: {
      main: 'Para ofrecerte el mejor importe disponible, necesitamos tu permiso para consultar tu informe de crédito. No afectará a tu puntuación de crédito.',
    },
    button: {
      main: 'Aceptar la mejora',
    },
    buttonSubtext:
      'Acepto las <a href={{termsOfServiceUrl}}><b>Condiciones de uso</b></a> y la <a href={{privacyPolicyUrl}}><b>Política de privacidad</b></a>, que incluyen el consentimiento para recibir SMS y comunicaciones electrónicas y para que {{appName}} y sus bancos asociados obtengan y usen mis informes de crédito.',
  },
};
