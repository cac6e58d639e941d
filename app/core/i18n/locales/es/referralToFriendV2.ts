/*
 * Supplies the Spanish wording for a refer-a-friend screen that also states a total reward,
 * alongside the code-copied notice, terms and three numbered steps. The limits and amounts come in
 * through slots, so the sentences stay valid when the offer changes.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Nothing here calculates advocatePromoTotal, so it must agree with the other slots: a limit of 5
 * friends at 10 € each calls for 50 €. In step 3 promoIndate has to be a bare number, because
 * "días" already follows it; passing "30 días" would print the unit twice. This differs from
 * referralToFriend, where the slot carries the unit.
 */
export const referralToFriendV2: LocaleTable = {
  codeCopied: '¡Código copiado!',
  advocateOff: 'Invita a un amigo y llévate {{advocatePromo}} de descuento',
  friendPromoOff: 'Comparte tu código de {{friendPromo}} de descuento',
  header: 'Llévate hasta {{advocatePromoTotal}} de descuento invitando a tus amigos a {{appName}}.',
  termsAndConditions: 'Términos y condiciones',
  webViewTitle: 'Condiciones de las invitaciones',
  restrictText: 'Máximo de {{limit}}\u00a0invitaciones por cliente. Solo disponible en la app.',
  restrictTextUSStates: 'Este programa no está disponible en RI, VT, ND ni WA.',
  steps: {
    1: {
      title: 'Invita a tus amigos a {{appName}}',
      detail: 'Comparte tu código personal con tus amigos e invítalos a registrarse.',
    },
    2: {
      title: 'Tu amigo consigue {{friendPromo}}',
      detail:
        'Cuando tu amigo haga su primera compra de {{friendCondition}} o más con {{appName}} y tu código, tendrá {{friendPromo}} de descuento y tú, {{advocatePromo}} de descuento en tu próxima compra con {{appName}}.',
    },
    3: {
      title: 'Llévate hasta {{advocatePromoTotal}}',
      detail:
        'Puedes invitar hasta a {{limit}}\u00a0amigos: son hasta {{advocatePromoTotal}} de descuento en tu cuenta. Si no la usas, la promoción caduca a los {{promoIndate}}\u00a0días.',
    },
  },
  flight: {
    profile: {
      ctaRemove: 'Detalles',
    },
  },
};
