import type { LocaleTable } from '../LocaleTable';

export const carbonOffset: LocaleTable = {
  title: 'Compensazione di CO₂',
  header: 'Compensa le tue emissioni stimate',
  subHeader:
    'Bilancia l’impatto ambientale dei tuoi acquisti contribuendo a un progetto di compensazione.',
  infoButton: 'Info',
  mainCta: 'Scegli un progetto',
  projectsTitle: 'Scegli un progetto',
  insights: {
    contribution: 'Il tuo contributo',
    cta: 'Contribuisci',
    emissions: 'Le tue emissioni stimate',
    circleText: 'CO₂',
    whatsThis: 'Che cos’è?',
  },
  whatsThis: {
    title: 'Che cos’è?',
    header: 'La stima delle tue emissioni di carbonio',
    subHeader:
      'La tua stima delle emissioni di carbonio {{appName}} è un importo basato sulla quantità media di carbonio per euro speso in ogni categoria di beni e servizi.',
    gotItButtonText: 'Ho capito',
    learnMoreButtonText: 'Scopri di più',
  },
  profileCard: {
    title: 'Compensa le tue emissioni di CO₂',
    subtitle: 'Bilancia l’impatto dei tuoi acquisti sostenendo un progetto che ti sta a cuore.',
    cta: 'Scopri come',
  },
  getStarted: {
    smallTitle: 'È il momento di',
    largeTitle: {
      line1: 'Compensare le',
      line2: 'tue emissioni',
    },
    sections: {
      '01': {
        emoji: '♻️',
        header: 'Conosci il tuo impatto',
        description: 'Scopri e compensa le tue emissioni di carbonio stimate.',
      },
      '02': {
        emoji: '❤️',
        header: 'Scegli un progetto',
        description: 'Piantare alberi, ripulire gli oceani: sostieni una causa che ti ispira.',
      },
      '03': {
        emoji: '🎉',
        header: 'Segui i tuoi progressi',
        description:
          'A ogni donazione al progetto che hai scelto, la stima delle tue emissioni diminuisce.',
      },
    },
    continueButtonText: 'Inizia',
    learnMoreText: 'Scopri di più',
  },
  projectDetails: {
    subtitle: 'Il progetto',
    mainCta: 'Contribuisci al progetto',
  },
  projectDirectory: {
    header: 'Progetti',
    title: 'Scegli un progetto da sostenere',
    mainError: 'Non siamo riusciti a caricare i progetti',
    errorSubtitle: 'Riprova più tardi',
    errorCta: 'Torna alla compensazione di CO₂',
  },
  information: {
    header: 'Informazioni sulla compensazione',
    title: 'Compensare l’impatto ambientale dei tuoi acquisti {{appName}}',
    mainDescription:
      'L’ambiente non dovrebbe pagare il prezzo dei nostri acquisti. Per questo puoi compensare facilmente i tuoi acquisti {{appName}} sostenendo progetti sostenibili.',
    questions: {
      '01': 'Che cos’è la stima delle mie emissioni di carbonio?',
      answer01:
        'La tua stima delle emissioni di carbonio {{appName}} è un importo basato sulla quantità media di carbonio per euro speso in ogni categoria di beni e servizi.',
      '02': 'Che cos’è la compensazione di CO₂?',
      answer02:
        'È un modo per ridurre l’impatto dei tuoi acquisti sostenendo un progetto che compensa una quantità equivalente di emissioni di CO₂.',
      '03': 'Che cosa fa {{appName}} e perché?',
      answer03:
        'Volevamo dare a tutti la possibilità di compensare le emissioni dei propri acquisti finanziando progetti per un ambiente più sano.',
      '04': 'Che altro posso fare?',
      answer04: 'Acquistare da marchi etici',
    },
  },
  patchCheckout: {
    title: 'Compensa le emissioni',
    inputPrompt: 'Quanto vuoi pagare delle tue emissioni, stimate in {{amount}}?',
    inputError: 'Minimo {{amount}}',
    terms:
      "Toccando il pulsante passerai a Patch per pagare il tuo contributo. {{appName}} non condividerà i tuoi dati di pagamento con Patch. <a href='{{privacyUrl}}'>Leggi la nostra informativa sulla privacy.</a>",
    paymentButtonText: 'Effettua un pagamento',
    successToastHeadline: 'Grazie per il tuo contributo! 🙌',
    successToastBody: 'Ti ringraziamo, noi e l’ambiente!',
  },
};
