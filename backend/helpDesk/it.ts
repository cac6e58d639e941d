import type { HelpTexts } from './catalogue';

export const it: HelpTexts = {
  sections: {
    start: 'Per iniziare',
    payments: 'Pagamenti',
    orders: 'Gestire gli ordini',
    returns: 'Resi e rimborsi',
    identity: 'Verifica dell’identità',
    account: 'Il tuo account',
  },
  articles: {
    howItWorks: [
      'Come funziona {brand}?',
      '{brand} divide un acquisto in <b>{parts} rate uguali</b>, una ogni due settimane. Il negozio spedisce subito il tuo ordine.',
      [
        'Trova un negozio nell’app.',
        'Scegli {brand} al momento di pagare.',
        'Controlla il piano e conferma.',
      ],
      'Ti avvisiamo prima di ogni rata e la addebitiamo sul tuo metodo di pagamento preferito.',
    ],
    inStore: [
      'Come pago in negozio?',
      'Dove la Carta {brand} è disponibile, basta aggiungerla una volta al wallet del telefono.',
      [
        'Controlla quanto puoi spendere.',
        'Tocca il pulsante per pagare.',
        'Avvicina il telefono al lettore.',
      ],
      'La prima rata viene addebitata alla cassa.',
    ],
    singleUseCard: [
      'Che cos’è una carta monouso?',
      'Nei negozi disponibili solo nell’app creiamo una carta per un solo acquisto e la inseriamo per te.',
      'Scegli un importo che copra anche tasse e spedizione. Restituisci solo ciò che il negozio addebita, e una carta non usata non costa nulla.',
    ],
    membershipCard: [
      'Dove posso usare la carta Crest?',
      'Negli Stati Uniti e in Australia i membri pagano con la carta Crest in <b>quasi tutti i negozi</b> che accettano il wallet del telefono.',
      'Non funziona all’estero, agli sportelli automatici, né per comprare carte regalo o vaglia.',
    ],
    payEarly: [
      'Posso pagare in anticipo?',
      'Sì, quando vuoi e senza costi.',
      [
        'Apri l’ordine.',
        'Tocca il pulsante per pagare.',
        'Scegli la prossima rata, tutto il residuo o un altro importo.',
      ],
    ],
    missedPayment: [
      'Che cosa succede se salto un pagamento?',
      'Ti avvisiamo subito e sospendiamo i nuovi acquisti fino al pagamento. Può aggiungersi una commissione di ritardo, come previsto dal contratto.',
      'Se hai difficoltà a pagare, scrivici: troveremo insieme una soluzione.',
    ],
    changeCard: [
      'Come cambio la carta con cui pago?',
      [
        'Apri le impostazioni, poi i metodi di pagamento.',
        'Aggiungi la nuova carta.',
        'Impostala come preferita.',
      ],
      'Per un solo ordine, aprilo e tocca il suo metodo di pagamento.',
    ],
    movePayment: [
      'Posso spostare una rata?',
      'Nella maggior parte degli ordini puoi spostare una rata futura. Apri il menu dell’ordine e scegli una nuova data.',
      'Una rata in ritardo non si può spostare.',
    ],
    notDelivered: [
      'Il mio ordine non è arrivato',
      'È il negozio a spedire l’ordine: contattalo per primo, può rintracciare il pacco.',
      'Se non basta, apri l’ordine e segnala un problema. Le foto e i messaggi scambiati con il negozio ci aiutano a decidere prima.',
    ],
    makeReturn: [
      'Come faccio un reso?',
      'I resi seguono le condizioni del negozio.',
      [
        'Concorda il reso con il negozio.',
        'Apri l’ordine e segnalaci il reso.',
        'Spostiamo la prossima rata di due settimane.',
      ],
      'Conserva la ricevuta o il codice di tracciamento fino al rimborso.',
    ],
    refundTime: [
      'Quando riceverò il rimborso?',
      'Appena il negozio ci informa, scaliamo il rimborso dalle rate rimanenti, a partire dall’ultima.',
      'Quanto hai pagato in più torna sulla tua carta entro <b>dieci giorni lavorativi</b>.',
    ],
    whyVerify: [
      'Perché verificate la mia identità?',
      'La legge ci chiede di conoscere i nostri clienti, e così nessuno può acquistare a tuo nome.',
      'Di solito bastano nome, data di nascita e indirizzo. Altrimenti ti chiediamo un documento.',
    ],
    checkFailed: [
      'La verifica dell’identità non è riuscita',
      'Spesso dipende da una piccola differenza. Prima di riprovare:',
      [
        'Scrivi il nome esattamente come sul documento.',
        'Controlla che il documento non sia scaduto.',
        'Se hai appena traslocato, prova con l’indirizzo precedente.',
      ],
      'Ancora niente? Scrivici, senza indicare numeri di documenti.',
    ],
    limit: [
      'Come viene stabilito il mio limite di spesa?',
      'Tutti iniziano con un limite contenuto. Può crescere se paghi puntualmente e scendere dopo un ritardo.',
      'L’importo disponibile è il limite meno ciò che devi ancora. È una stima: ogni acquisto viene approvato singolarmente.',
    ],
    changeDetails: [
      'Come cambio e-mail o numero di cellulare?',
      'Apri le impostazioni, poi il profilo, e tocca il dato da cambiare. Ti inviamo dei codici per essere certi che sia tu.',
      'Non chiediamo mai codici o password per telefono o per messaggio.',
    ],
  },
  statuses: { new: 'nuova', open: 'aperta', pending: 'in attesa', solved: 'risolta' },
  thanks: 'Ora funziona, grazie!',
  conversations: {
    refund: [
      'Velvet Row dice di aver rimborsato parte del mio ordine. Quando lo vedrò?',
      'Buone notizie: il rimborso è arrivato e la tua ultima rata è più bassa.',
    ],
    mobile: [
      'Ho cambiato numero e non ricevo più i vostri codici.',
      'Grazie per aver confermato i tuoi dati. Il numero è aggiornato.',
    ],
    return: [
      'Sto restituendo questo ordine. Devo pagare comunque la prossima rata?',
      'Non ancora: l’abbiamo spostata di due settimane, così il negozio può gestire prima il reso.',
    ],
  },
};
