/*
 * Supplies the French wording for asking a user to accept an account upgrade that involves
 * consulting their credit file. The strings sit under one opt-in branch and run from the headlines
 * and numbered benefits through the explanation to the button and the legal consent beneath it.
 * The consent text carries its own link and bold markup, with the two URLs and the app name filled
 * in through placeholders.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * The feature keys 1 to 3 are numeric literals, which JavaScript stores as the strings '1' to '3'
 * and enumerates in ascending order whatever order they are written in. In buttonSubtext the
 * double-brace names are substitution slots: translate the words around them, but keep the names
 * and the a and b tags intact, or the links to the terms and the privacy policy break. The promise
 * that the credit score is unaffected appears in both feature 2 and the body, so the two have to
 * change together.
 */
export const creditCheck: LocaleTable = {
  optIn: {
    features: {
      1: 'Un montant disponible adapté à votre situation',
      2: 'Aucun effet sur votre score de crédit',
      3: 'Des réponses plus rapides',
    },
    headline: {
      main: 'Votre compte évolue ',
    },
    secondSheetHeadline: {
      main: 'Acceptez la mise à niveau pour continuer vos achats',
    },
    body: {
      main: 'Pour vous proposer le meilleur montant, nous avons besoin de votre accord pour consulter votre dossier de crédit. Cela n’a aucun effet sur votre score de crédit.',
    },
    button: {
      main: 'Accepter la mise à niveau',
    },
    buttonSubtext:
      'J’accepte les <a href={{termsOfServiceUrl}}><b>Conditions d’utilisation</b></a> et la <a href={{privacyPolicyUrl}}><b>Politique de confidentialité</b></a>, y compris l’envoi de SMS et de communications électroniques, et j’autorise {{appName}} et ses banques partenaires à obtenir et à utiliser mes rapports de solvabilité.',
  },
};
