/*
 * Provides the Italian text that explains a digital store card: what it is, where and how to use
 * it, spending limits, PIN and returns. The strings are static, and the consumer selects among
 * parallel variants for new users, users who already have the card, and an older flow in which the
 * card is first activated in the app. Numbered keys such as p1 and p2 are successive paragraphs or
 * steps, so their order carries meaning. Variants replace a base string instead of adding to it,
 * so a change to the facts must be checked in each one.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * {{repayment}} has to be a feminine singular noun, because the text around it says "una
 * {{repayment}} alla volta": with "rata" it reads "una rata alla volta", while a masculine or
 * plural word would break the grammar. Each one is a third of the total, so a 90 euro purchase
 * means 30 per instalment. Hyphenated keys such as 'p1-active-member' need quotes here and bracket
 * access in code. In how-much, p4 ends in a space so that p4Link can follow it directly as a link,
 * and p3 carries its own bullets and line breaks.
 */
export const lumoraCard: LocaleTable = {
  howItWorks: {
    what: {
      title: 'Cos’è la Carta {{appName}}?',
      p1: 'È una carta digitale che sta nel wallet del tuo telefono. È di {{appName}}, non tua: ogni volta che la usi, paghiamo noi il tuo acquisto al negozio.',
      p2: 'Poi rimborsi a {{appName}} ciò che hai acquistato con la Carta {{activeLMCardName}} in 3 parti, una {{repayment}} alla volta, sempre senza interessi.',
    },
    title: 'Come funziona',
    helpCenter: 'Centro assistenza',
    body: 'Acquista in negozio con il telefono e paga in 3\u00a0rate, sempre senza interessi.',
    legacy: {
      body: 'Prima di pagare, <b>apri l’app {{appName}}</b> per attivare la carta, poi avvicina il telefono al lettore in cassa.',
    },
    'body-active-member':
      'Paga contactless in negozio con il telefono e dividi in 3\u00a0rate, sempre senza interessi.',
    'body-no-card':
      'Con la <b>Carta {{activeLMCardName}}</b> digitale porti a casa oggi i tuoi acquisti e li paghi in 3\u00a0rate. Si configura in un attimo, senza costi per la carta e senza verifica del merito creditizio.',
    setupNowBtn: 'Configura ora',
    where: {
      title: 'In quali negozi posso acquistare?',
      p1: 'Puoi usare la Carta {{appName}} in tutti i negozi aderenti.',
      p2: 'Per trovare i negozi vicino a te, apri la scheda <b>In negozio</b> dell’app {{appName}}.',
      'title-active-member': 'Dove posso usare la carta?',
      'p1-active-member':
        'Puoi usare la carta in quasi tutti i negozi che accettano il wallet del tuo telefono. Selezionala nel wallet, poi avvicina il telefono al lettore.',
      'p2-active-member': 'Per alcuni negozi e prodotti valgono le limitazioni di {{appName}}.',
    },
    'how-much': {
      title: 'Quanto posso spendere?',
      p1: 'Trovi l’importo disponibile nella scheda In negozio. È una stima e può cambiare con i tuoi ordini e pagamenti.',
      p2: 'Dipende da diversi fattori, tra cui la puntualità dei tuoi pagamenti e da quanto tempo sei con noi.',
      p3: '• La puntualità dei tuoi pagamenti\n• Da quanto tempo usi {{appName}}',
      p4: 'Per saperne di più, leggi ',
      p4Link: 'il nostro articolo.',
    },
    usage: {
      title: 'Come si usa la Carta {{activeLMCardName}}?',
      p1: 'In un negozio aderente, <b>fai acquisti come sempre</b>. Ogni {{repayment}} è un terzo del totale.',
      p2: 'Apri il wallet del telefono e <b>seleziona la carta</b>. Addebiteremo ogni {{repayment}} sul metodo di pagamento collegato.',
      legacy: {
        p2: 'Nell’app, <b>attiva la Carta {{activeLMCardName}}</b>. Vedrai la data di ogni {{repayment}} prima di pagare.',
      },
      p3: '<b>Avvicina il telefono</b> al lettore. È facile, sicuro e contactless!',
      'p1-active-member': 'In cassa, apri il wallet digitale e seleziona la carta.',
      'p2-active-member': 'Avvicina il telefono al lettore. È facile, sicuro e contactless!',
    },
    'set-pin': {
      title: 'Mi serve un PIN?',
      p1: 'Per gli acquisti più grandi e i rimborsi, alcuni negozi chiedono un PIN dopo che hai avvicinato il telefono.',
      p2: 'Puoi impostare o cambiare il PIN in qualsiasi momento.',
      p3: 'La Carta {{activeLMCardName}} è di {{appName}}: il suo PIN serve solo ad autorizzare gli acquisti, che poi ci rimborsi una {{repayment}} alla volta.',
      button: 'Imposta o cambia il PIN',
    },
    returns: {
      title: 'Come restituisco un ordine?',
      p1: 'Riporta in negozio gli articoli e lo scontrino e chiedi il rimborso sulla carta con cui hai pagato.',
      p2: 'Poi apri l’app e avvia il reso.',
      p3: 'Quando il negozio è pronto, <b>avvicina il telefono</b> al lettore per ricevere il rimborso.',
      button: 'Fai un reso',
    },
  },
  agreement: {
    title: 'Contratto di acquisto',
  },
  setPin: {
    title: 'Imposta il PIN della Carta',
  },
};
