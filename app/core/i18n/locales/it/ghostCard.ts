/*
 * Supplies the Italian wording for paying a shop with a single-use payment from inside the app.
 * The texts follow the purchase: help steps show where to tap at checkout, createCard asks for an
 * amount, and browser toasts say whether the payment details were filled in. Later groups cover
 * changing the amount, cancelling, a declined purchase and an order still pending. Where the route
 * to the payment button differs by shop, a text comes in amazon, target and default variants, and
 * placeholders such as merchantName, appName and amount supply the changing parts.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Help steps 2 and 3 read the same in all three shop variants, so a rewording there has to be
 * repeated in each. The amount must cover shipping and taxes without subtracting discounts: goods
 * at 80, shipping and tax at 10 and a discount of 15 mean entering 90, not 75, and the user still
 * pays just what is spent. Under amountTooHigh, creditZero leaves out the advice to reduce the
 * order that credit gives. The defaultMerchantName texts fit the slot before the colon in their
 * headings, as in "Pagamento monouso: ordine ricevuto".
 */
export const ghostCard: LocaleTable = {
  appOnlyBadge: 'Solo in app',
  shopHeaderTitle: 'Acquista con {{appName}}',
  help: {
    title: 'Acquista con {{appName}} da <b>{{merchantName}}</b>',
    gotItButton: 'Ho capito',
    moreInformation: 'Voglio saperne di più',
    carouselSteps: {
      1: {
        default: 'Al momento di pagare, tocca “Compra ora, paga dopo”',
        amazon:
          'Al momento di pagare, aggiungi un metodo di pagamento, scegli la carta e tocca “Compra ora, paga dopo”',
        target:
          'Al momento di pagare, scegli “Modifica pagamento” per aggiungere una carta e tocca “Compra ora, paga dopo”',
      },
      2: {
        default: 'Conferma l’importo (senza sconti)',
        amazon: 'Conferma l’importo (senza sconti)',
        target: 'Conferma l’importo (senza sconti)',
      },
      3: {
        default: 'Controlla il piano di pagamento e completa l’ordine',
        amazon: 'Controlla il piano di pagamento e completa l’ordine',
        target: 'Controlla il piano di pagamento e completa l’ordine',
      },
    },
    moreInfoSteps: {
      1: {
        title: {
          default: 'Tocca “Compra ora, paga dopo”',
          amazon: 'Tocca “Compra ora, paga dopo”',
          target: 'Tocca “Compra ora, paga dopo”',
        },
        description: {
          default:
            'Al momento di pagare, scegli la carta di credito o di debito, poi tocca <b>“Compra ora, paga dopo”</b>.',
          amazon:
            '<ul><li>Al momento di pagare, tocca <b>“Aggiungi un metodo di pagamento”</b></li><li>Scegli <b>“Aggiungi una carta di credito o di debito”</b></li><li>Tocca <b>“Compra ora, paga dopo”</b></li></ul>',
          target:
            '<ul><li>Al momento di pagare, tocca <b>“Modifica pagamento”</b></li><li>Scegli <b>“Aggiungi una carta di pagamento”</b></li><li>Tocca <b>“Compra ora, paga dopo”</b></li></ul>',
        },
      },
      2: {
        title: {
          default: 'Conferma l’importo dell’acquisto',
          amazon: 'Conferma l’importo dell’acquisto',
          target: 'Conferma l’importo dell’acquisto',
        },
        description: {
          default:
            'Verifica che l’importo copra l’ordine con spedizione e imposte, senza sottrarre gli sconti. Paghi solo quello che spendi.',
          amazon:
            'Verifica che l’importo copra l’ordine con spedizione e imposte, senza sottrarre gli sconti. Paghi solo quello che spendi.',
          target:
            'Verifica che l’importo copra l’ordine con spedizione e imposte, senza sottrarre gli sconti. Paghi solo quello che spendi.',
        },
      },
      3: {
        title: {
          default: 'Completa l’ordine',
          amazon: 'Completa l’ordine',
          target: 'Completa l’ordine',
        },
        description: {
          default:
            'Controlla il piano di pagamento e conferma. Inseriamo noi i dati di pagamento: devi solo inviare l’ordine.',
          amazon:
            'Controlla il piano di pagamento e conferma. Inseriamo noi i dati di pagamento: devi solo inviare l’ordine.',
          target:
            'Controlla il piano di pagamento e conferma. Inseriamo noi i dati di pagamento: devi solo inviare l’ordine.',
        },
      },
    },
  },
  browser: {
    buyNowPayLaterButton: 'Compra ora, paga dopo',
    alert: {
      close: {
        title: 'Vuoi davvero uscire da {{merchantName}}?',
        buttonOk: 'OK',
        buttonCancel: 'Annulla',
      },
    },
    toast: {
      success: {
        title: 'Pagamento pronto per {{merchantName}} nell’app {{appName}}',
        description:
          'Abbiamo già inserito i dati di pagamento {{appName}} per questo ordine. Ti basta toccare il pulsante di pagamento del negozio.',
        notFilled:
          'Questa pagina non è sicura, quindi non abbiamo inserito i tuoi dati di pagamento {{appName}}. Li inseriremo nella pagina di pagamento sicura del negozio.',
        otherSite:
          'Questo è un altro sito, quindi non abbiamo inserito i tuoi dati di pagamento {{appName}}. Per pagare qui, tocca “Modifica” e inserisci la tua carta.',
      },
      adjust: {
        success:
          'Abbiamo modificato l’importo del tuo acquisto. Anche il piano di pagamento verrà adeguato. Puoi procedere con l’ordine da {{merchantName}}.',
        warnTooLow:
          'Abbiamo modificato l’importo del tuo acquisto. Anche il piano di pagamento verrà adeguato. L’importo è inferiore al totale che abbiamo rilevato: se {{merchantName}} addebita di più, l’ordine non sarà approvato.',
      },
      buyNowPayLater: {
        title: {
          amazon: 'Paga con {{appName}}',
          target: 'Paga con {{appName}}',
          default: 'Paga con {{appName}}',
        },
        description: {
          amazon:
            'Tocca <b>“Aggiungi un metodo di pagamento”</b> e aggiungi una carta per pagare con {{appName}}.',
          target:
            'Tocca <b>“Modifica pagamento”</b> e aggiungi una carta per pagare con {{appName}}.',
          default:
            'Al momento di pagare, scegli la carta di credito o di debito, poi tocca “Compra ora, paga dopo”.',
        },
      },
      retryAttempts: {
        title:
          'Hai un problema con il pagamento monouso {{appName}}? Segnalalo al nostro team e riprova più tardi.',
        dismiss: 'Segnala il problema',
      },
      cartNotDetected:
        'Non abbiamo rilevato il contenuto del tuo carrello su {{merchantName}}. Torna al carrello e attendi il messaggio di conferma.',
      cartDetectedContinuePurchase: 'Carrello rilevato! Continua con l’acquisto.',
      restrictedItems:
        'Non possiamo accettare “{{restrictedItems}}”, quindi il tuo pagamento monouso {{appName}} è stato annullato. Rimuovi questi prodotti dal carrello per riprovare.',
      updateAmount: 'Porteremo l’importo del tuo acquisto a {{amount}}',
      dismiss: 'OK, ho capito',
    },
    editPaymentOptions: {
      heading: 'L’importo del tuo acquisto',
      detectCardAdjustment:
        'Il totale del carrello è aumentato. L’importo attuale potrebbe non bastare.',
      suggestCardAdjustment: 'Vuoi aumentare l’importo dell’acquisto?',
    },
    optionsButtonLabel: 'Modifica',
    optionCancel: 'Annulla il pagamento monouso',
    optionApply: 'Inserisci la mia carta monouso',
    optionDevAdjustAmount: '[DEV] Simula un importo insufficiente',
    optionUpdateAmount: 'Porta l’importo a {{amount}}',
    optionUpdateCustomAmount: 'Inserisci un altro importo',
    buyNowPayLaterLabel: 'Compra ora, paga dopo con {{appName}}',
  },
  cancel: {
    title: 'Vuoi annullare il pagamento monouso?',
    description:
      'Se hai cambiato idea, o vuoi aumentare o ridurre l’importo, ti basta annullare questo pagamento e crearne uno nuovo.',
    cancelButton: 'Annulla il pagamento monouso',
    keptCard:
      'Il pagamento monouso presso {{merchantName}} è ancora attivo. Se non hai ordinato, puoi annullarlo.',
    toast: {
      success: 'Il pagamento monouso è stato annullato.',
      error:
        'Non siamo riusciti ad annullare il pagamento monouso. L’ordine potrebbe essere già stato elaborato.',
      dismiss: 'OK, ho capito',
    },
  },
  portalRedirectWebView: {
    errorTitle: 'Errore',
    errorMessage: 'Caricamento non riuscito',
    cancel: 'Annulla',
    retry: 'Riprova',
  },
  createCard: {
    heading: 'Iniziamo',
    subHeading:
      'Paghi solo quello che spendi. Non sottrarre gli sconti: ti saranno rimborsati in seguito.',
    availableBalance: 'Importo disponibile: ',
    shippingAndTaxInstruction: {
      excluded: 'Ricorda di includere spedizione e imposte in questo importo',
      included: 'Abbiamo incluso spedizione e imposte in questo importo',
    },
    continueButton: 'Continua',
    adjustCardButton: 'Aggiorna l’importo',
    errors: {
      amountTooHigh: {
        creditZero: 'Questa cifra supera il tuo importo disponibile.',
        credit: 'Questa cifra supera il tuo importo disponibile. Riduci l’ordine per continuare.',
        merchant:
          'Gli acquisti con {{appName}} da {{merchantName}} devono essere inferiori a {{amount}}.',
      },
      amountTooLow:
        'Gli acquisti con {{appName}} da {{merchantName}} devono essere superiori a {{amount}}',
      emptyCartContents: 'Non abbiamo rilevato prodotti nel tuo carrello.',
      unsupportedCurrency: 'La valuta del carrello non è valida per questo ordine.',
      unsupportedPaymentType: 'Tipo di pagamento non supportato per questo ordine.',
      tooManyRequests: 'Oggi hai creato troppi pagamenti monouso. Riprova più tardi.',
      restrictedItems:
        'Il carrello contiene prodotti non consentiti: “{{restrictedItems}}”. Rimuovili per continuare.',
    },
  },
  adjustCard: {
    heading: 'Aggiorna l’importo dell’ordine',
  },
  insufficientAmount: {
    heading: '{{merchantName}} non ha potuto addebitare l’importo',
    subHeading:
      'L’importo finale sembra superare quello che hai richiesto a {{appName}}. Aggiorna l’importo e riprova.',
    amountText: 'Importo finale dell’ordine',
    buttonText: 'Aggiorna l’importo',
    toast: {
      success: 'Il tuo pagamento monouso {{appName}} per {{merchantName}} è stato aggiornato.',
      error: 'Impossibile aggiornare il tuo pagamento monouso {{appName}}.',
    },
  },
  consecutiveDecline: {
    heading: '{{merchantName}}: acquisto rifiutato',
    body: 'Il tuo acquisto di {{authAmount}} ({{merchantName}}, {{createdDate}}) è stato rifiutato. Visita il Centro assistenza per saperne di più.',
    linkText: 'Vai al Centro assistenza',
    defaultMerchantName: 'Pagamento monouso',
  },
  zeroAuthConfirm: {
    heading: '{{merchantName}}: ordine ricevuto',
    body: 'C’è un ordine in sospeso ({{merchantName}}). L’addebito può impiegare fino a 24\u00a0ore per comparire in {{appName}}.',
    linkText: 'Ho capito',
    defaultMerchantName: 'Pagamento monouso',
  },
  checkoutTip: {
    heading: 'Tocca “Compra ora, paga dopo” al momento di pagare',
    description: {
      amazon:
        '<ul><li>Al momento di pagare, tocca <b>“Aggiungi un metodo di pagamento”</b></li><li>Scegli <b>“Aggiungi una carta di credito o di debito”</b></li><li>Tocca il pulsante <b>“Compra ora, paga dopo”</b>, ora attivo</li></ul>',
      target:
        '<ul><li>Al momento di pagare, tocca <b>“Modifica pagamento”</b></li><li>Scegli <b>“Aggiungi una carta di pagamento”</b></li><li>Tocca il pulsante <b>“Compra ora, paga dopo”</b>, ora attivo</li></ul>',
      default:
        'Al momento di pagare, scegli la carta di credito o di debito, poi tocca <b>“Compra ora, paga dopo”</b>.',
    },
    buttonText: 'Ho capito',
  },
};
