/*
 * Holds the Spanish wording shown around signing in and creating an account, as one constant
 * nested by screen area. It has no logic, and its type-only import disappears when compiled.
 */
import type { LocaleTable } from '../LocaleTable';

export const guest: LocaleTable = {
  signIn: 'Iniciar sesión',
  createAccount: 'Crear una cuenta',
  card: {
    header: 'Compra en tienda',
    description: 'Compra en tus tiendas favoritas cerca de ti y paga con la tarjeta {{appName}}.',
  },
  loyalty: {
    header: 'Únete GRATIS a Nuvra Rewards',
    description: 'Gana recompensas por comprar con cabeza y desbloquea ofertas exclusivas.',
  },
  myLumora: {
    header: 'Descubre. Compra. Paga mejor',
    description: 'Te damos la bienvenida a {{appName}}. Inicia sesión para empezar.',
  },
  whatIsLumora: {
    header: 'Crea hoy tu cuenta de {{appName}}',
    description: 'Compra en tus marcas favoritas y paga en 3 plazos, siempre sin intereses.',
  },
  inAppBrowserBottomSheet: {
    tagline: {
      1: 'Compra ahora. Paga más tarde',
      2: 'Siempre sin intereses',
    },
    info: {
      1: {
        header: 'Paga fácil',
        description: 'Elige {{appName}} al pagar y vincula tu tarjeta preferida.',
      },
      2: {
        header: 'Respuesta al instante',
        description: 'Descubre si tu compra está aprobada y complétala.',
      },
      3: {
        header: 'Paga más tarde, sin intereses',
        description:
          'Sin recargos si pagas a tiempo. Recibirás tu compra como siempre. Haz 3 pagos, uno cada 2\u00a0semanas.',
      },
    },
    confirmButton: 'Entendido',
  },
};
