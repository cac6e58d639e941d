import type { Wording } from '../shop/wording';

export interface Section {
  /** What an anchor of the app names. */
  id?: string;
  heading: Wording;
  text: Wording;
}

export const english = (text: string): Wording => [text, text, text, text];

export const inEnglish = (heading: string, text: string): Section => ({
  heading: english(heading),
  text: english(text),
});

export const PAYING: Section = {
  id: 'payment-authorization',
  heading: ['Your payments', 'Vos paiements', 'I tuoi pagamenti', 'Tus pagos'],
  text: [
    'You allow us to take each instalment from your payment method on the day that it is due. You may pay earlier at no cost.',
    'Vous nous autorisez à prélever chaque versement sur votre moyen de paiement à son échéance. Vous pouvez payer plus tôt, sans frais.',
    'Ci autorizzi ad addebitare ogni rata sul tuo metodo di pagamento alla scadenza. Puoi pagare in anticipo senza costi.',
    'Nos autorizas a cargar cada cuota en tu forma de pago el día de su vencimiento. Puedes pagar antes sin coste.',
  ],
};

export const E_SIGN: Section = {
  id: 'e-sign',
  heading: [
    'Electronic communications',
    'Communications électroniques',
    'Comunicazioni elettroniche',
    'Comunicaciones electrónicas',
  ],
  text: [
    'You agree to receive and to sign our documents electronically.',
    'Vous acceptez de recevoir et de signer nos documents par voie électronique.',
    'Accetti di ricevere e firmare i nostri documenti in forma elettronica.',
    'Aceptas recibir y firmar nuestros documentos por vía electrónica.',
  ],
};

export const CREDIT_CHECK: Section = {
  id: 'credit-check',
  heading: [
    'Credit checks',
    'Vérification de solvabilité',
    'Verifiche creditizie',
    'Evaluación de solvencia',
  ],
  text: [
    'We may ask a credit agency about you to decide how much you can spend.',
    'Nous pouvons consulter un organisme de crédit pour fixer le montant que vous pouvez dépenser.',
    'Possiamo consultare un sistema di informazioni creditizie per stabilire quanto puoi spendere.',
    'Podemos consultar un fichero de solvencia para decidir cuánto puedes gastar.',
  ],
};

export const DATA: Section = {
  heading: ['Your data', 'Vos données', 'I tuoi dati', 'Tus datos'],
  text: [
    'We keep your contact details, orders and payments to run your account. You may ask to see, correct or delete them.',
    'Nous conservons vos coordonnées, commandes et paiements pour gérer votre compte. Vous pouvez demander à les consulter, les corriger ou les supprimer.',
    'Conserviamo recapiti, ordini e pagamenti per gestire il tuo account. Puoi chiedere di consultarli, correggerli o cancellarli.',
    'Guardamos tus datos de contacto, pedidos y pagos para gestionar tu cuenta. Puedes pedir verlos, corregirlos o suprimirlos.',
  ],
};

export const TRACKING: Section = {
  heading: ['Your choices', 'Vos choix', 'Le tue scelte', 'Tus opciones'],
  text: [
    'Some data is needed to log you in. Analytics and marketing are up to you: change them at any time in the app’s settings.',
    'Certaines données sont nécessaires à votre connexion. Les statistiques et le marketing dépendent de vous : modifiez-les à tout moment dans les paramètres.',
    'Alcuni dati servono per farti accedere. Statistiche e marketing dipendono da te: puoi cambiarli quando vuoi nelle impostazioni.',
    'Algunos datos son necesarios para iniciar sesión. Las estadísticas y el marketing dependen de ti: cámbialos cuando quieras en los ajustes.',
  ],
};

export const CARD: Section = {
  heading: ['Using the card', 'Utiliser la carte', 'Usare la carta', 'Usar la tarjeta'],
  text: [
    'The card lives in your phone’s wallet and is yours alone. Each purchase is split into instalments.',
    'La carte se trouve dans le portefeuille de votre téléphone et vous est personnelle. Chaque achat est réparti en versements.',
    'La carta si trova nel wallet del telefono ed è personale. Ogni acquisto viene diviso in rate.',
    'La tarjeta está en la wallet de tu móvil y es personal. Cada compra se divide en plazos.',
  ],
};

export const FEE: Section = {
  heading: ['The monthly fee', 'Les frais mensuels', 'Il canone mensile', 'La cuota mensual'],
  text: [
    'Membership is charged each month until you cancel it.',
    'L’abonnement est facturé chaque mois jusqu’à sa résiliation.',
    'L’abbonamento viene addebitato ogni mese fino alla disdetta.',
    'La suscripción se cobra cada mes hasta que la canceles.',
  ],
};

export const REWARDS: Section = {
  heading: ['Earning rewards', 'Gagner des récompenses', 'Ottenere premi', 'Conseguir recompensas'],
  text: [
    'Eligible purchases that you pay on time earn rewards. A refund takes them back.',
    'Les achats admissibles payés à temps donnent droit à des récompenses. Un remboursement les annule.',
    'Gli acquisti idonei pagati puntualmente danno diritto a premi. Un rimborso li annulla.',
    'Las compras válidas que pagas a tiempo dan recompensas. Un reembolso las anula.',
  ],
};

export const LIMIT: Section = {
  heading: ['Your limit', 'Votre limite', 'Il tuo limite', 'Tu límite'],
  text: [
    'What you can spend depends on how you pay. If you would like a lower amount, write to us from Help in the app.',
    'Le montant disponible dépend de vos paiements. Pour le réduire, écrivez-nous depuis l’aide de l’application.',
    'Quanto puoi spendere dipende dai tuoi pagamenti. Per ridurlo, scrivici dall’assistenza nell’app.',
    'Lo que puedes gastar depende de tus pagos. Para reducirlo, escríbenos desde la ayuda de la app.',
  ],
};

export const PROOF: Section = {
  heading: [
    'Which documents we take',
    'Les documents acceptés',
    'I documenti accettati',
    'Los documentos que aceptamos',
  ],
  text: [
    'Take a photo of your passport or driving licence, and send it to us from Help in the app.',
    'Photographiez votre passeport ou votre permis de conduire, et envoyez-nous la photo depuis l’aide de l’application.',
    'Fotografa il passaporto o la patente e inviaci la foto dall’assistenza nell’app.',
    'Haz una foto de tu pasaporte o carné de conducir y envíanosla desde la ayuda de la app.',
  ],
};

export const NAME = inEnglish(
  'Changing your name',
  'Write to us from Help in the app, with a picture of a document that shows your new name.',
);
