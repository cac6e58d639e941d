/*
 * Canadian French text for following parcels, from the list and its filters to the detail view,
 * the notification menu and the form that adds a parcel. Failures are worded by the operation that
 * failed: loading the list, its details or its events, changing push or email notices, deleting,
 * and creating each have their own message. The form text covers both a parcel from an app order,
 * picked from a list, and one entered by tracking number and retailer name.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Under deliveryStatus, all is a filter choice and not a state a parcel can be in, so code that
 * maps a status to its label should not expect to receive it. The empty and emptyFilter texts are
 * separate because only the second suggests trying another filter. In form.ordered the space
 * before the colon is non-breaking, which keeps the colon on the same line as the word before it;
 * the date must arrive already formatted, since the string only inserts it.
 */
export const shipmentTracking: LocaleTable = {
  title: 'Suivre mes colis',
  empty: 'Aucun envoi trouvé',
  emptyFilter: 'Aucun envoi trouvé, essayez un autre filtre.',
  menu: {
    preferences: 'Préférences',
    togglePush: 'Notifications poussées',
    toggleEmail: 'Notifications par courriel',
    delete: "Supprimer l'envoi",
    errorUpdatePush:
      'Impossible de modifier les notifications poussées de cet envoi. Veuillez réessayer plus tard.',
    errorUpdateEmail:
      'Impossible de modifier les notifications par courriel de cet envoi. Veuillez réessayer plus tard.',
    errorDelete: 'Impossible de supprimer votre envoi. Veuillez réessayer plus tard.',
  },
  intro: {
    title: 'Suivez vos colis',
    body: "Dès aujourd'hui, {{appName}} suit automatiquement la livraison de vos commandes {{appName}} ainsi que les colis des détaillants participants.",
    button: "C'est parti",
  },
  misc: {
    estimatedDelivery: '(date estimée)',
    unknown: 'Inconnu',
  },
  details: {
    title: 'Détails du suivi',
    showMore: 'Voir plus',
    noHistory:
      'Aucun historique pour le moment. Les données de votre colis peuvent mettre quelques minutes à arriver.',
    noLocation: 'Aucune position pour le moment, revenez plus tard.',
    courierInformation: 'Renseignements du transporteur {{courier}}',
    errorFetch: 'Impossible de charger vos envois. Veuillez réessayer plus tard.',
    errorFetchDetails:
      'Impossible de charger les détails de votre envoi. Veuillez réessayer plus tard.',
    errorFetchEvents:
      'Impossible de charger les étapes de votre envoi. Veuillez réessayer plus tard.',
  },
  form: {
    title: 'Suivre un nouveau colis',
    subtitle: 'Suivre un colis',
    orderPrompt: "S'agit-il d'une commande {{appName}}?",
    noEligibleOrders: 'Aucune commande ne peut être suivie',
    selectPrompt: 'Choisissez la commande ci-dessous',
    shippingPrompt: "Détails de l'envoi",
    trackingNumberPrompt: 'Entrez le numéro de suivi',
    merchantNamePrompt: 'Entrez le nom du détaillant',
    errorCreateShipment: "Impossible d'ajouter votre envoi. Veuillez réessayer plus tard.",
    edit: 'Modifier',
    submit: 'Terminé',
    yes: 'Oui',
    no: 'Non',
    ordered: 'Commande\u00a0: {{date}}',
  },
  deliveryStatus: {
    all: 'Tous',
    delivered: 'Livré',
    inTransit: 'En transit',
    outForDelivery: 'En cours de livraison',
    informationReceived: 'Envoi annoncé',
    pending: 'En attente',
    unknown: 'Inconnu',
    exception: 'Échec de livraison',
    expired: 'Expiré',
  },
};
