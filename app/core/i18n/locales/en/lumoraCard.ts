/*
 * Explains the in-store card to shoppers as a set of questions and answers, plus titles for
 * setting a PIN and for the purchase agreement. Within howItWorks, each topic has a title and
 * numbered paragraphs that are meant to be read in order. Several strings have variants for an
 * active member or for someone with no card, told apart by a suffix on the key rather than by a
 * nested group. Other variants sit under legacy, which holds wording about activating the card in
 * the app before paying.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Keys with a hyphen, such as 'p1-active-member' and 'how-much', must stay quoted and be read with
 * brackets or a string path, since dot access would parse as subtraction. Strings add an s
 * straight after {{repayment}}, so the value must be singular: 'installment' gives '4
 * installments'. In how-much, p4 ends with a space because p4Link finishes the sentence, and p3
 * holds its own bullets and line break. The links in disputes point to '#', so the real action on
 * a tap has to come from the code showing them. Both {{appName}} and {{activeLMCardName}} appear,
 * sometimes in one string, and need separate values.
 */
export const lumoraCard: LocaleTable = {
  howItWorks: {
    what: {
      title: 'What is the {{appName}} Card?',
      p1: "It's a digital card that lives in your phone's wallet. It's {{appName}}'s card, not yours: each time you use it, we pay the store for your purchase.",
      p2: 'You then repay {{appName}} for what you bought with the {{activeLMCardName}} Card in 4 {{repayment}}s, always interest-free.',
    },
    backTitle: 'In-Store',
    title: 'How it works',
    helpCenter: 'Help Center',
    body: 'Shop in-store with your phone, then pay it in 4, always interest-free.',
    legacy: {
      body: 'Before you pay, <b>open the {{appName}} app</b> to activate the Card, then tap your phone at the checkout.',
    },
    'body-active-member':
      'Tap and pay in-store with your phone, then pay it in 4, always interest-free.',
    'body-no-card':
      "With the digital <b>{{activeLMCardName}} Card</b>, you can take your purchase home today and pay it in 4. It's quick to set up, with no card fees or credit checks.",
    setupNowBtn: 'Set up now',
    where: {
      title: 'Where can I shop in-store?',
      p1: 'You can use the {{appName}} Card at participating stores, including these favourites:',
      p2: 'To find stores near you, go to the <b>In-Store</b> tab of the {{appName}} app.',
      'title-active-member': 'Where can I use the card?',
      'p1-active-member':
        "You can use your card at nearly any store that accepts your phone's wallet. Select the card in your wallet, then tap your phone.",
      'p2-active-member': 'Some {{appName}} restrictions apply to certain stores and products.',
    },
    'how-much': {
      title: 'How much can I spend?',
      p1: "Your available to spend amount is on the In-Store tab. It's an estimate and may change with your orders and payments.",
      p2: 'It depends on a few factors, such as your history of paying on time.',
      p3: "• Your history of paying on time\n• How long you've been using {{appName}}",
      p4: 'To find out more, read ',
      p4Link: 'our help article.',
    },
    usage: {
      title: 'How do I use the {{activeLMCardName}} Card?',
      p1: "At a participating store, <b>shop as usual</b>. You'll split the total into 4 {{repayment}}s.",
      p2: "Open your phone's wallet and <b>select the card</b>. We'll take each {{repayment}} from your linked payment method.",
      legacy: {
        p2: "In the app, <b>activate the {{activeLMCardName}} Card</b>. You'll see the date of each {{repayment}} before you pay.",
      },
      p3: "<b>Tap your phone</b> on the card reader. It's easy, safe and contactless!",
      'p1-active-member': 'At the checkout, open your digital wallet and select the card.',
      'p2-active-member': "Tap your phone on the card reader. It's easy, safe and contactless!",
    },
    'set-pin': {
      title: 'Do I need a PIN?',
      p1: 'For larger purchases and refunds, some stores will ask for a PIN after you tap.',
      p2: 'You can set or change your PIN at any time.',
      p3: "The {{activeLMCardName}} Card is {{appName}}'s card, so its PIN is only for authorising purchases that you repay in 4 {{repayment}}s.",
      button: 'Set or update PIN',
    },
    returns: {
      title: 'How do I return an order?',
      p1: 'Take your items and receipt back to the store, and ask for a refund to the card you paid with.',
      p2: 'Then open the app and start your return.',
      p3: 'When the store is ready, <b>tap your phone</b> on the card reader to receive your refund.',
      button: 'Make a return now',
    },
    disputes: {
      title: 'How do I dispute a transaction?',
      p1: "If you see a transaction on your {{appName}} {{membershipName}} Card that you don't recognise, please <a href='#'>contact us</a> as soon as possible.",
      p2: "You can also call the {{appName}} {{membershipName}} Card disputes line on <a href='#'>{{phoneNumber}}</a>.",
    },
  },
  setPin: {
    title: 'Set PIN for Card',
  },
  agreement: {
    title: 'Purchase Agreement',
  },
};
