import { wordsOf } from '../shop/wording';

export const portalWords = wordsOf({
  hello: ['Hi', 'Bonjour', 'Ciao', 'Hola'],
  payingAt: ['Your purchase at', 'Votre achat chez', 'Il tuo acquisto da', 'Tu compra en'],
  schedule: ['Payment schedule', 'Échéancier', 'Piano di pagamento', 'Calendario de pagos'],
  today: ['Today', 'Aujourd’hui', 'Oggi', 'Hoy'],
  promotion: ['Promotion', 'Promotion', 'Promozione', 'Promoción'],
  paidWith: ['Paid with', 'Payé avec', 'Pagato con', 'Se paga con'],
  addCard: ['Add your card', 'Ajoutez votre carte', 'Aggiungi la tua carta', 'Añade tu tarjeta'],
  cardRefused: [
    'We can’t use this card. Check its details, or try another one.',
    'Nous ne pouvons pas utiliser cette carte. Vérifiez ses données ou essayez-en une autre.',
    'Non possiamo usare questa carta. Controlla i dati o provane un’altra.',
    'No podemos usar esta tarjeta. Comprueba los datos o prueba con otra.',
  ],
  onlyWhatIsSpent: [
    'You only pay what the shop charges.',
    'Vous ne payez que ce que le magasin débite.',
    'Paghi solo quanto addebita il negozio.',
    'Solo pagas lo que cobre la tienda.',
  ],
  terms: [
    'Terms of the payment plan',
    'Conditions du paiement en plusieurs fois',
    'Condizioni del pagamento a rate',
    'Condiciones del pago a plazos',
  ],
  confirm: ['Confirm', 'Confirmer', 'Conferma', 'Confirmar'],
  cancel: ['Cancel', 'Annuler', 'Annulla', 'Cancelar'],
  logIn: ['Log in', 'Se connecter', 'Accedi', 'Iniciar sesión'],
  email: ['E-mail', 'E-mail', 'E-mail', 'Correo electrónico'],
  password: ['Password', 'Mot de passe', 'Password', 'Contraseña'],
  wrongLogin: [
    'We can’t log you in with these details.',
    'Ces identifiants ne permettent pas de vous connecter.',
    'Non è possibile accedere con questi dati.',
    'No podemos iniciar tu sesión con estos datos.',
  ],
  declined: [
    'We can’t approve this purchase. Check what you have available to spend in the app.',
    'Nous ne pouvons pas accepter cet achat. Vérifiez votre montant disponible dans l’application.',
    'Non possiamo approvare questo acquisto. Controlla nell’app l’importo disponibile.',
    'No podemos aprobar esta compra. Consulta en la app tu importe disponible.',
  ],
  verifyFirst: [
    'Before you can make a purchase, we need to verify your identity. The app asks for it when you open it.',
    'Avant votre premier achat, nous devons vérifier votre identité. L’application vous le propose à l’ouverture.',
    'Prima di un acquisto dobbiamo verificare la tua identità. L’app te lo chiede quando la apri.',
    'Antes de comprar, tenemos que verificar tu identidad. La app te lo pide al abrirla.',
  ],
  failed: [
    'Something went wrong. Please try again.',
    'Une erreur est survenue. Veuillez réessayer.',
    'Qualcosa è andato storto. Riprova.',
    'Algo ha salido mal. Inténtalo de nuevo.',
  ],
});
