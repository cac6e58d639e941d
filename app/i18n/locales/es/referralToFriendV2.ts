import type { LocaleTable } from '../LocaleTable';

export const referralToFriendV2: LocaleTable = {
  codeCopied: '¡Código copiado!',
  advocateOff: 'Invita a un amigo y llévate {{advocatePromo}} de descuento',
  friendPromoOff: 'Comparte tu código de {{friendPromo}} de descuento',
  header: 'Llévate hasta {{advocatePromoTotal}} de descuento invitando a tus amigos a {{appName}}.',
  termsAndConditions: 'Términos y condiciones',
  restrictText: 'Máximo de {{limit}}\u00a0invitaciones por cliente. Solo disponible en la app.',
  restrictTextUSStates: 'Este programa no está disponible en RI, VT, ND ni WA.',
  steps: {
    1: {
      title: 'Invita a tus amigos a {{appName}}',
      detail: 'Comparte tu código con tus amigos y tu familia.',
    },
    2: {
      title: 'Consiguen {{friendPromo}} de descuento',
      detail:
        'Cuando gasten {{friendCondition}} o más en su primera compra con {{appName}}, tendrán {{friendPromo}} de descuento y tú, {{advocatePromo}} de descuento en tu próxima compra.',
    },
    3: {
      title: 'Llévate hasta {{advocatePromoTotal}}',
      detail:
        'Puedes invitar hasta a {{limit}}\u00a0amigos y conseguir hasta {{advocatePromoTotal}} de descuento. Cada recompensa es válida durante {{promoIndate}}.',
    },
  },
  flight: {
    profile: {
      ctaRemove: 'Detalles',
    },
  },
};
