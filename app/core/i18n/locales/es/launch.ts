/*
 * Spanish texts for the launch screen: account entry points, sign-in errors and promotional
 * taglines.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Integer-like keys enumerate in ascending order before named ones, so looping over taglines
 * yields 0, 1, 2, 3, footnote, onboardingTaC, whatever order they are written in. Entry 2 is a
 * plain string while 0, 1 and 3 are objects.
 */
export const launch: LocaleTable = {
  createAnAccount: 'Crear una cuenta',
  loginInstead: 'Prefiero iniciar sesión',
  register: 'Crear una cuenta nueva',
  login: 'Iniciar sesión',
  help: 'Ayuda',
  terms: 'Condiciones',
  defaultError: 'Lo sentimos, no hemos podido iniciar tu sesión.',
  postAuthFailed: 'Algo ha salido mal. Inténtalo de nuevo.',
  taglines: {
    2: 'Guarda tus favoritos y crea listas de deseos',
    footnote: 'Sin recargos si pagas a tiempo',
    onboardingTaC:
      'Sujeto a términos y condiciones y a requisitos de acceso. {{appName}} Finance Limited.',
    0: {
      0: 'Compra ahora.',
      1: 'Paga en 3.',
      2: 'Siempre\nsin intereses.',
    },
    1: {
      0: 'Las mejores marcas,',
      1: 'online',
      2: '',
    },
    3: {
      title: 'Crea tu cuenta de {{appName}} y empieza a comprar',
      0: 'Paga en 3 cuotas',
      1: 'Gana recompensas',
      2: 'Registro fácil',
      3: 'Sin intereses',
    },
  },
  tagline: {
    1: 'Compra ahora. Paga más tarde.',
    2: 'Siempre sin intereses.',
  },
};
