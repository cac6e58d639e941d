import type { Wording } from '../shop/wording';
import {
  CARD,
  CREDIT_CHECK,
  DATA,
  E_SIGN,
  english,
  FEE,
  inEnglish,
  LIMIT,
  NAME,
  PAYING,
  PROOF,
  REWARDS,
  type Section,
  TRACKING,
} from './sections';

interface WebDocument {
  /** The end of its addresses. */
  path: RegExp;
  title: Wording;
  sections: Section[];
}

/** The first that fits an address is its document. Some exist in English alone. */
export const documents: WebDocument[] = [
  {
    path: /\/terms(-of-service|-france|-italy|-spain)?$/,
    title: [
      'Terms of Service',
      'Conditions de service',
      'Termini di servizio',
      'Condiciones del servicio',
    ],
    sections: [PAYING, LIMIT, DATA, E_SIGN, CREDIT_CHECK],
  },
  {
    path: /privacy(-policy(-for-\w+)?)?$/,
    title: [
      'Privacy Policy',
      'Politique de confidentialité',
      'Informativa sulla privacy',
      'Política de privacidad',
    ],
    sections: [DATA, CREDIT_CHECK, TRACKING],
  },
  {
    path: /\/cookie(s|-policy)$/,
    title: [
      'Cookies and tracking technologies',
      'Cookies et autres traceurs',
      'Cookie e tecnologie di tracciamento',
      'Cookies y tecnologías de seguimiento',
    ],
    sections: [TRACKING, DATA],
  },
  {
    path: /\/loyalty-terms$/,
    title: [
      'Nuvra Rewards Terms',
      'Conditions de Nuvra Rewards',
      'Termini di Nuvra Rewards',
      'Condiciones de Nuvra Rewards',
    ],
    sections: [REWARDS, DATA],
  },
  {
    path: /(install?ment-agreement|payment.authorization(\.pdf)?)$/i,
    title: [
      'Payment Authorization',
      'Autorisation de paiement',
      'Autorizzazione al pagamento',
      'Autorización de pago',
    ],
    sections: [PAYING, E_SIGN],
  },
  {
    path: /\/card-agreement$/,
    title: [
      'Card Agreement',
      'Contrat de la carte',
      'Contratto della carta',
      'Contrato de la tarjeta',
    ],
    sections: [CARD, LIMIT, PAYING],
  },
  {
    path: /\/crest-card-agreement$/,
    title: [
      'Crest Card Agreement',
      'Contrat de la carte Crest',
      'Contratto della carta Crest',
      'Contrato de la tarjeta Crest',
    ],
    sections: [CARD, FEE, PAYING],
  },
  {
    path: /card-account(-opening)?-disclosure$/,
    title: [
      'Card Account Disclosure',
      'Informations sur le compte de la carte',
      'Informativa sul conto della carta',
      'Información sobre la cuenta de la tarjeta',
    ],
    sections: [FEE, LIMIT],
  },
  {
    path: /solicitation-disclosure$/,
    title: [
      'Card Solicitation Disclosure',
      'Informations sur l’offre de carte',
      'Informativa sull’offerta della carta',
      'Información sobre la oferta de tarjeta',
    ],
    sections: [FEE, CREDIT_CHECK],
  },
  {
    path: /(Can-I-reduce-the-amount|Combien-puis-je)[^/]*$/,
    title: [
      'Can I reduce the amount I can spend?',
      'Combien puis-je dépenser?',
      'Posso ridurre quanto posso spendere?',
      '¿Puedo reducir lo que puedo gastar?',
    ],
    sections: [LIMIT],
  },
  {
    path: /(bank-card-account-agreement|^\/?issuing-bank)$/,
    title: english('Card Account Agreement'),
    sections: [CARD, PAYING],
  },
  {
    path: /\/credit-reporting-policy$/,
    title: english('Credit Reporting Policy'),
    sections: [CREDIT_CHECK, DATA],
  },
  {
    path: /\/(promotion|refer)-terms$/,
    title: [
      'Promotion Terms',
      'Conditions des promotions',
      'Condizioni delle promozioni',
      'Condiciones de las promociones',
    ],
    sections: [REWARDS, DATA],
  },
  { path: /\/in-store-offer-terms$/, title: english('In-store Offer Terms'), sections: [REWARDS] },
  { path: /-points$/, title: english('Frequent Flyer Terms'), sections: [REWARDS, DATA] },
  {
    path: /\/licenses$/,
    title: english('Licenses'),
    sections: [inEnglish('Where we lend', 'We hold a licence in each state that asks for one.')],
  },
  {
    path: /financial-hardship-$/,
    title: english('Difficulty paying on time'),
    sections: [
      inEnglish(
        'We can help',
        'Tell us what has changed, and we will look for a payment plan that you can keep.',
      ),
    ],
  },
  {
    path: /(verify-my-account|rifier-mon-compte|verificare-il-mio-account|verificar-mi-cuenta)-$/,
    title: [
      'How can I verify my account?',
      'Comment puis-je vérifier mon compte\u00a0?',
      'Come posso verificare il mio account?',
      '¿Cómo puedo verificar mi cuenta?',
    ],
    sections: [PROOF],
  },
  { path: /change-my-name[^/]*$/, title: english('I need to change my name'), sections: [NAME] },
  { path: /\/requests\/new$/, title: english('Send us a request'), sections: [NAME] },
  {
    path: /How-to-opt-out[^/]*$/,
    title: english('How to opt out of marketing'),
    sections: [TRACKING],
  },
];
