import type { LocaleTable } from '../LocaleTable';

export const cashback: LocaleTable = {
  inStore: {
    title: 'Tu devolución de dinero en tienda',
  },
  card: {
    membershipExclusive: 'Exclusivo de Crest',
    merchantDistance: ' • {{merchantDistance}}',
  },
  offerDetail: {
    payBtn: 'Pagar ahora en tienda',
    addToWalletTime: 'Añadiremos el dinero a tu saldo 3\u00a0días después de tu compra.',
    terms:
      'Válido solo en compras que cumplan los requisitos. Tu saldo de devolución no es dinero en efectivo y podrás usarlo cuando supere los 10\u00a0$.',
    singleUse: '(un solo uso)',
    unlimitedUse: '(usos ilimitados)',
    maximumSpend: 'Gasta {{amount}} o menos',
    minimumSpend: 'Gasta {{amount}} o más',
    expiryInDays: 'La oferta caduca en {{days}}\u00a0días',
    expiryToday: 'La oferta caduca hoy',
    selectLocations: "Solo en <a href='#'>algunas tiendas</a> de {{merchantName}}",
    closestLocations: "Ver las <a href='#'>tiendas</a> de {{merchantName}} más cercanas",
    membershipExclusive: 'Exclusivo de Crest',
    activateBtn: 'Activar la oferta',
    activatingBtn: 'Activando la oferta',
    activateSuccess: 'Tu oferta está activada. ¡Ya puedes usarla! 🎉',
    activateFailure: 'Lo sentimos, algo ha salido mal. Inténtalo de nuevo más tarde.',
    inStoreOnly: 'Oferta solo en tienda',
    maximumReward: 'Recupera hasta {{amount}}',
  },
  merchantLocations: {
    title: 'Tiendas de {{merchantName}}',
    away: 'de distancia',
  },
  howItWorks: {
    backTitle: 'Volver',
    title: 'Devolución de dinero',
    helpCenter: 'Centro de ayuda',
    body: 'Compra en tienda con {{appName}}, recupera una parte de lo que gastas y úsala en tus próximas compras con {{appName}}, online o en tienda.',
    offer: {
      title: '¿Cómo recupero dinero?',
      p1: '',
    },
    location: {
      title: '¿Dónde puedo recuperar dinero?',
      p1: '',
    },
    progress: {
      title: '¿Dónde puedo ver mi progreso?',
      p1: '',
      p2: '',
    },
    receive: {
      title: '¿Cuándo recibiré mi dinero?',
      p2: "Si te falta dinero por recibir, revisa primero las condiciones de la oferta. Si sigue sin aparecer, contacta con nuestro <a href='#'>Centro de ayuda</a>.",
    },
    redeem: {
      title: '¿Cómo canjeo mi saldo?',
      p1: '',
      p2: '',
      p3: 'En la pestaña “Recompensas” de la app de {{appName}}, pulsa “Ver” en “Devolución de dinero”.',
      p4: 'Pulsa “Canjear”, elige 10\u00a0$, 20\u00a0$ o 50\u00a0$ y pulsa “Continuar”. {{appName}} restará esa cantidad de tu saldo.',
      p5: 'Compra con {{appName}}, online o en tienda. Descontaremos esa cantidad de tu próxima compra que la supere en al menos 1\u00a0$.',
      p6: '{{appName}} aplica un canje por pedido, en el orden en que los hiciste.',
      p7: 'El descuento se reparte a partes iguales entre tus 3 pagos.',
      p8: 'Usa tu canje antes de que caduque, a los 3\u00a0meses.',
    },
    redemptionExpire: {
      title: '¿Caducan los canjes?',
      p1: 'Sí. Un canje caduca 3\u00a0meses después de hacerlo.',
    },
    earningsExpire: {
      title: '¿Caduca mi saldo de devolución de {{appName}}?',
      p1: 'Sí. El saldo que no hayas canjeado caduca 12\u00a0meses después de tu última operación con {{appName}}. Tu cuenta no debe estar cerrada ni suspendida.',
    },
    optOutIn: {
      title: '¿Cómo me doy de baja o vuelvo a darme de alta?',
      p1: 'Ve a la pestaña “Mi {{appName}}”.',
      p2: 'Pulsa el icono de ajustes, arriba a la derecha.',
      p3: 'Elige “Ajustes de devolución de dinero de {{appName}}”.',
    },
  },
  wallet: {
    title: 'Devolución de dinero',
  },
  optIn: {
    prompt: {
      title: 'Recupera dinero al comprar en tienda',
      body: 'Te devolvemos una parte de tus compras.\nUnirse es gratis.',
      button: 'Más información',
    },
    modal: {
      title: 'Recupera dinero al comprar en tienda con {{appName}}',
      description:
        'Compra en las tiendas participantes, consigue <b>devolución de dinero</b> y úsala en tus próximas compras con {{appName}}, online o en tienda.',
      offersReady: 'Ver ofertas',
      noOffersReady: 'Vale, entendido',
      offers: {
        title: 'Descubre en la app las ofertas en tienda de {{appName}}',
        description: 'Mira las ofertas en la pestaña “En tienda” y compra.',
      },
      payWithCard: {
        title: 'Paga en tienda con tu tarjeta {{appName}}',
        description: 'Paga con ella en tienda y recupera dinero',
      },
      redeem: {
        title: 'Úsalo en tus próximas compras',
        description: 'Gasta tu saldo con {{appName}}, online o en tienda.',
      },
      termsAndConditions:
        "Para más información, consulta los <a href='#'>términos y condiciones</a>.",
    },
    toast: {
      success: 'Ya puedes usar la devolución de dinero 🎉',
      error: 'Lo sentimos, algo ha salido mal. Inténtalo de nuevo más tarde.',
    },
  },
  optOut: {
    bottomSheet: {
      title: '¿No quieres recibir devolución de dinero?',
      cancelBtn: 'Mantener devolución de dinero',
      continueBtn: 'Darme de baja',
    },
    confirmed: {
      title: 'Te has dado de baja',
      continue: 'Continuar',
    },
    toast: {
      error: 'Lo sentimos, algo ha salido mal. Inténtalo de nuevo más tarde.',
    },
  },
  balance: {
    title: 'Devolución de dinero',
    formattedBalance: 'de saldo',
    viewBtn: 'Ver',
    unavailable: 'No disponible por ahora',
  },
  promo: {
    title: '¡Recupera 10\u00a0€ al mes!',
    body: 'Nuestros clientes recuperan de media 10\u00a0€ al mes con las ofertas en tienda.',
  },
  redeem: {
    title: 'Saldo',
    btn: 'Canjear',
    goal: 'Objetivo para canjear',
    nextGoal: 'Próximo objetivo',
    goalPrefix: 'Llega a',
    lifetimeCashback: 'Total recuperado',
  },
  redeemPromotion: {
    title: 'Canjear 🎉',
    description:
      'Canjea tu saldo en cantidades de 10\u00a0$, 20\u00a0$ o 50\u00a0$. El descuento se aplica automáticamente en tu próxima compra que cumpla los requisitos y caduca a los 3\u00a0meses.',
    button: 'Continuar',
    success: 'Aplicaremos tu canje en tu próxima compra que cumpla los requisitos',
    error: 'Lo sentimos, algo ha salido mal. Inténtalo de nuevo más tarde.',
    promoTitle: 'Consigue {{amount}} de descuento en tienda u online',
    promoDescription: 'se aplica automáticamente al pagar',
  },
  availablePromotion: {
    title: 'Saldo listo para usar',
    description: {
      one: 'Lo aplicaremos en tu próximo pedido',
      other: 'Se aplica un canje por pedido',
    },
  },
  settings: {
    title: 'Ajustes de devolución de dinero de {{appName}}',
    subtitle: 'Devolución de dinero de {{appName}}',
    optIn: 'Darme de alta',
    optOut: 'Darme de baja',
    optedOutDescription:
      'Compra en las tiendas participantes, consigue devolución de dinero y úsala en tus próximas compras con {{appName}}, online o en tienda.',
  },
  earningsArrived: {
    toast: '¡Clin, clin! Ha llegado tu devolución de dinero 🎉',
  },
};
