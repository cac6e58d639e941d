import type { LocaleTable } from '../LocaleTable';

export const shipmentTracking: LocaleTable = {
  title: 'Traccia i pacchi',
  empty: 'Nessuna spedizione trovata',
  emptyFilter: 'Nessuna spedizione trovata, prova un altro filtro.',
  menu: {
    preferences: 'Preferenze',
    togglePush: 'Notifiche push',
    toggleEmail: 'Notifiche via e-mail',
    delete: 'Elimina spedizione',
    errorUpdatePush:
      'Non è stato possibile aggiornare le notifiche push della spedizione. Riprova più tardi.',
    errorUpdateEmail:
      'Non è stato possibile aggiornare le notifiche e-mail della spedizione. Riprova più tardi.',
    errorDelete: 'Non è stato possibile eliminare la spedizione. Riprova più tardi.',
  },
  intro: {
    title: 'Traccia i pacchi',
    body: 'Da oggi {{appName}} traccia in automatico la spedizione dei tuoi ordini {{appName}} e i pacchi dei negozi aderenti.',
    button: 'Iniziamo',
  },
  misc: {
    estimatedDelivery: '(data stimata)',
    unknown: 'Sconosciuto',
  },
  details: {
    title: 'Dettagli spedizione',
    showMore: 'Mostra altro',
    noHistory:
      'Nessuna cronologia disponibile: i dati del pacco potrebbero arrivare tra qualche minuto.',
    noLocation: 'Posizione non ancora disponibile, ricontrolla più tardi.',
    courierInformation: 'Informazioni del corriere {{courier}}',
    errorFetch: 'Non è stato possibile caricare le tue spedizioni. Riprova più tardi.',
    errorFetchDetails:
      'Non è stato possibile caricare i dettagli della spedizione. Riprova più tardi.',
    errorFetchEvents:
      'Non è stato possibile caricare le tappe della spedizione. Riprova più tardi.',
  },
  form: {
    title: 'Traccia un nuovo pacco',
    subtitle: 'Traccia un pacco',
    orderPrompt: 'Si tratta di un ordine {{appName}}?',
    noEligibleOrders: 'Nessun ordine da tracciare',
    selectPrompt: 'Scegli l’ordine qui sotto',
    shippingPrompt: 'Dati della spedizione',
    trackingNumberPrompt: 'Inserisci il codice di spedizione',
    merchantNamePrompt: 'Inserisci il nome del negozio',
    errorCreateShipment: 'Non è stato possibile aggiungere la spedizione. Riprova più tardi.',
    edit: 'Modifica',
    submit: 'Fatto',
    yes: 'Sì',
    no: 'No',
    ordered: 'Ordine: {{date}}',
  },
  deliveryStatus: {
    all: 'Tutti',
    delivered: 'Consegnato',
    inTransit: 'In transito',
    outForDelivery: 'In consegna',
    informationReceived: 'Dati ricevuti',
    pending: 'In attesa',
    unknown: 'Sconosciuto',
    exception: 'Consegna non riuscita',
    expired: 'Scaduto',
  },
};
