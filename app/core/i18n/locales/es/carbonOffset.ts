import type { LocaleTable } from '../LocaleTable';

export const carbonOffset: LocaleTable = {
  title: 'Compensación de carbono',
  header: 'Compensa tus emisiones de carbono estimadas',
  subHeader:
    'Equilibra el impacto ambiental de tus compras contribuyendo a un proyecto de compensación de carbono.',
  infoButton: 'Más información',
  mainCta: 'Elegir un proyecto',
  projectsTitle: 'Elige un proyecto para compensar',
  insights: {
    contribution: 'Tu contribución',
    cta: 'Contribuir ahora',
    emissions: 'Tus emisiones estimadas',
    circleText: 'CO₂',
    whatsThis: '¿Qué es esto?',
  },
  whatsThis: {
    title: '¿Qué es esto?',
    header: 'Tus emisiones de carbono estimadas',
    subHeader:
      'La estimación de las emisiones de carbono de tus compras con {{appName}} es una cantidad de dinero. Se basa en el carbono medio por cada euro gastado en cada categoría de bienes y servicios.',
    gotItButtonText: 'Entendido',
    learnMoreButtonText: 'Más información',
  },
  profileCard: {
    title: 'Compensa tus emisiones de CO₂',
    subtitle: 'Equilibra el impacto de tus compras apoyando un proyecto que te guste.',
    cta: 'Ver cómo',
  },
  getStarted: {
    smallTitle: 'Ahora puedes',
    largeTitle: {
      line1: 'compensar tus',
      line2: 'emisiones de carbono',
    },
    sections: {
      '01': {
        emoji: '♻️',
        header: 'Conoce tu impacto',
        description: 'Entiende y compensa tus emisiones de carbono estimadas.',
      },
      '02': {
        emoji: '❤️',
        header: 'Elige un proyecto',
        description: 'Plantar árboles, limpiar los océanos... Apoya una causa que te inspire.',
      },
      '03': {
        emoji: '🎉',
        header: 'Sigue tu progreso',
        description:
          'Cada vez que dones a tu proyecto, bajará la cifra de tus emisiones de carbono estimadas.',
      },
    },
    continueButtonText: 'Empezar',
    learnMoreText: 'Más información',
  },
  projectDetails: {
    subtitle: 'Sobre el proyecto',
    mainCta: 'Contribuir a este proyecto',
  },
  projectDirectory: {
    header: 'Proyectos',
    title: 'Elige el proyecto que quieres apoyar',
    mainError: 'Lo sentimos, no hemos podido cargar los proyectos',
    errorSubtitle: 'Inténtalo de nuevo más tarde',
    errorCta: 'Volver a Compensación de carbono',
  },
  information: {
    header: 'Información sobre la compensación de carbono',
    title: 'Compensar el impacto ambiental de tus compras con {{appName}}',
    mainDescription:
      'El medioambiente no tiene por qué pagar el precio de nuestras compras. Por eso te ponemos fácil compensar las que haces con {{appName}} apoyando proyectos sostenibles',
    questions: {
      '01': '¿Qué son mis emisiones de carbono estimadas?',
      answer01:
        'La estimación de las emisiones de carbono de tus compras con {{appName}} es una cantidad de dinero. Se basa en el carbono medio por cada euro gastado en cada categoría de bienes y servicios.',
      '02': '¿Qué es la compensación de carbono?',
      answer02:
        'Es una forma de reducir el impacto de tus compras: apoyas un proyecto que compensa una cantidad equivalente de emisiones de CO₂.',
      '03': '¿Qué hace {{appName}} y por qué?',
      answer03:
        'Queríamos que pudieras compensar las emisiones de carbono de tus compras apoyando con dinero proyectos que cuidan el medioambiente.',
      '04': '¿Qué más puedo hacer?',
      answer04: 'Comprar marcas éticas',
    },
  },
  patchCheckout: {
    title: 'Compensar emisiones',
    inputPrompt: '¿Cuánto quieres pagar de tus emisiones estimadas actuales, que son {{amount}}?',
    inputError: 'Mínimo: {{amount}}',
    terms:
      "Al pulsar el botón, irás a Patch para completar el pago de tu contribución. {{appName}} no compartirá tus datos de pago con Patch. <a href='{{privacyUrl}}'>Consulta aquí nuestra Política de privacidad.</a>",
    paymentButtonText: 'Hacer un pago',
    successToastHeadline: '¡Gracias por tu contribución! 🙌',
    successToastBody: '¡Te lo agradecemos nosotros y el medioambiente!',
  },
};
