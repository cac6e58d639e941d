/*
 * Supplies the Spanish wording for a refer-a-friend screen, its three explanatory steps and the
 * invitation to share. The advocatePromo slot is the inviter's reward, friendPromo is the friend's
 * discount, and friendCondition is the minimum the friend must spend.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The message text is sent in the inviter's voice, so it needs advocateCode as well as the
 * friend's terms. In step 3 promoIndate must bring its own unit, such as "30 días", because the
 * sentence adds none. The subtitle is double-quoted since its link attribute uses single quotes.
 */
export const referralToFriend: LocaleTable = {
  header: 'Invita a un amigo y llévate {{advocatePromo}} de descuento',
  describe:
    'Consigue {{advocatePromo}} de descuento en tu próxima compra cuando un amigo se una a {{appName}} y gaste {{friendCondition}} o más.',
  referralText: 'Puedes invitar hasta a {{limit}}\u00a0amigos.',
  restrictText:
    'Este programa no está disponible en Rhode Island, Vermont, Dakota del Norte ni Washington.',
  message:
    '¡Hola! Compra ahora y paga más tarde en 3 plazos sin intereses. Prueba {{appName}} con mi código {{advocateCode}} y tendrás {{friendPromo}} de descuento en tu primera compra. Compra mínima de {{friendCondition}}. Sujeto a condiciones.',
  friendTitle: 'Consigue {{friendPromo}} de descuento en tu primera compra con {{appName}}.',
  termsApply: 'Sujeto a condiciones.',
  howReferralsWork: 'Cómo funciona',
  share: 'Compartir',
  startSharing: 'Empezar a compartir',
  code: 'TU CÓDIGO',
  tryAgain: 'Inténtalo de nuevo',
  defaultError: 'Algo ha salido mal.',
  steps: {
    1: {
      detail: 'Comparte tu código con tus amigos y tu familia.',
    },
    2: {
      detail:
        'Cuando gasten {{friendCondition}} o más en su primera compra con {{appName}}, tendrán {{friendPromo}} de descuento.',
    },
    3: {
      detail: 'Tú también recibes tu recompensa. Es válida durante {{promoIndate}}.',
    },
  },
  profileCard: {
    title: 'Regala a tus amigos {{friendPromo}} de descuento',
    subtitle: "Invítalos ahora. <a href='{{termsLink}}'>Sujeto a condiciones.</a>",
  },
};
