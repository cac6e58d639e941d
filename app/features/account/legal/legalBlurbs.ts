import type { CountryCode } from '#/core/constants/regions';

interface DocumentLink {
  name: string;
  route: 'termsWebView' | 'crpWebView' | 'privacyWebView';
}

export type BlurbValue = string | DocumentLink | undefined;

/** Builds a paragraph from the pieces of a sentence and what stands between them. */
export type Styler<Paragraph> = (pieces: readonly string[], ...values: BlurbValue[]) => Paragraph;

interface BlurbSlots {
  brand: string;
  terms: DocumentLink;
  privacy: DocumentLink;
  /** The credit reporting policy, and the comma before it. */
  crp?: DocumentLink;
  comma?: string;
  hasCreditCheck: boolean;
}

type Template = <Paragraph>(style: Styler<Paragraph>, slots: BlurbSlots) => Paragraph;

const inOceania =
  (disclosure: string): Template =>
  (style, { brand, terms, comma, crp, privacy }) =>
    style`By confirming below, I agree to ${brand}'s ${terms}${comma}${crp} and ${privacy}, which outline how the service is provided and how my personal information is handled. I consent to ${brand} disclosing my personal information to ${disclosure}. I may receive marketing messages, and can unsubscribe at any time.`;

const inUnitedStates: Template = (style, { brand, terms, comma, crp, privacy, hasCreditCheck }) =>
  hasCreditCheck
    ? style`By continuing, I agree to the ${terms}${comma}${crp} and ${privacy}, and I consent to receive SMS and electronic communications. I authorize ${brand} and its bank partner(s) to obtain and use consumer reports about me.`
    : style`I agree to the ${terms}${comma}${crp} and ${privacy}, consent to receive electronic communications and affirm that the information I have provided is my own. ${brand} may contact me, including by SMS, about my account and payments.`;

/** By country, then by locale. A country's own language is always there. */
export const LEGAL_BLURB_BY_COUNTRY_CODE_AND_LOCALE: Record<
  CountryCode,
  Partial<Record<string, Template>>
> = {
  AU: { 'en-AU': inOceania('external agencies to verify my identity') },
  NZ: {
    'en-NZ': inOceania(
      'credit reporting bodies and other external agencies to verify my identity, as required by law',
    ),
  },
  GB: {
    'en-GB': (style, { brand, terms, comma, crp, privacy }) =>
      style`By continuing, I agree to the ${brand}'s ${terms}${comma}${crp} and ${privacy}. I confirm that these are my personal details and that I am over 18, and I consent to ${brand} disclosing my information to other companies to verify my identity.`,
  },
  US: { 'en-US': inUnitedStates },
  CA: {
    'en-CA': (style, { privacy, terms }) =>
      style`By continuing, I agree to the ${privacy} and ${terms}, and I consent to receive electronic communications.`,
    'fr-CA': (style, { brand, privacy, terms }) =>
      style`En cliquant sur le bouton Continuez, j’accepte la ${privacy} et les ${terms}, et je consens à recevoir des communications électroniques. ${brand} peut communiquer avec moi, y compris par message texte, au sujet de mon compte et de mes paiements.`,
  },
  FR: {
    'fr-FR': (style, { privacy, terms }) =>
      style`Notre ${privacy} explique comment nous utilisons vos données personnelles et quels sont vos droits. En continuant, vous confirmez l’avoir lue. En créant un compte, vous confirmez avoir plus de 18 ans, résider en France et accepter nos ${terms}.`,
  },
  IT: {
    'it-IT': (style, { privacy, terms }) =>
      style`La nostra ${privacy} spiega come utilizziamo i tuoi dati personali e quali sono i tuoi diritti. Continuando, confermi di averla letta. Creando un account, confermi di avere più di 18 anni, di risiedere in Italia e di aver letto, compreso e accettato i nostri ${terms}.`,
  },
  ES: {
    'es-ES': (style, { terms, privacy }) =>
      style`Al continuar y crear una cuenta, confirmas que eres mayor de 18 años y que has leído y aceptas los ${terms} y la ${privacy}, que explica cómo tratamos tus datos personales.`,
  },
};
