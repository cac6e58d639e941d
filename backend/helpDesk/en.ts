import type { HelpTexts } from './catalogue';

export const en: HelpTexts = {
  sections: {
    start: 'Getting started',
    payments: 'Payments',
    orders: 'Managing your orders',
    returns: 'Returns and refunds',
    identity: 'Verifying your identity',
    account: 'Your account',
  },
  articles: {
    howItWorks: [
      'How does {brand} work?',
      '{brand} splits a purchase into <b>{parts} equal payments</b>, two weeks apart. The store sends your order straight away.',
      [
        'Find a store in the Shop tab.',
        'Choose {brand} at the checkout.',
        'Check your schedule and confirm.',
      ],
      'We remind you before each payment, and take it from your preferred payment method.',
    ],
    inStore: [
      'How do I pay in a store?',
      'Add the {brand} card to your phone’s wallet once, and pay at any store that accepts it.',
      [
        'Open the In-store tab and check how much you can spend.',
        'Tap the pay button.',
        'Hold your phone near the reader.',
      ],
      'The first payment is taken at the till.',
    ],
    singleUseCard: [
      'What is a single-use card?',
      'At stores marked <b>In-App Only</b>, we make a card for one purchase and fill it in for you.',
      'Choose an amount that covers tax and delivery too. You only repay what the store charges, and a card that you don’t use costs nothing.',
    ],
    membershipCard: [
      'Where can I use the Crest Card?',
      'In the United States and Australia, members tap and pay with the Crest Card at <b>nearly any store</b> that accepts the phone’s wallet.',
      'It can’t be used abroad, at cash machines, or to buy gift cards and money orders.',
    ],
    payEarly: [
      'Can I pay early?',
      'Yes, at any time and without a fee.',
      [
        'Open the order.',
        'Tap <b>Make a payment</b>.',
        'Choose the next payment, all that is left, or an amount of your own.',
      ],
    ],
    missedPayment: [
      'What happens if I miss a payment?',
      'We tell you at once, and pause new purchases until the payment is made. A late fee may be added, as your agreement sets out.',
      'If you are finding it hard to pay, write to us. We will work out a plan with you.',
    ],
    changeCard: [
      'How do I change the card that I pay with?',
      [
        'Open your settings, then your payment methods.',
        'Add the new card.',
        'Make it your preferred one.',
      ],
      'To change the card of one order only, open that order and tap its payment method.',
    ],
    movePayment: [
      'Can I move a payment to another day?',
      'On most orders you can move one upcoming payment. Open the order, tap <b>Get Help</b> and choose a new date.',
      'A payment that is overdue can’t be moved.',
    ],
    notDelivered: [
      'My order hasn’t arrived',
      'The store ships your order, so ask them first: they can trace the parcel.',
      'If that doesn’t settle it, open the order and report a problem. Photos and your messages with the store help us decide sooner.',
    ],
    makeReturn: [
      'How do I return something?',
      'Returns follow the store’s own policy.',
      [
        'Arrange the return with the store.',
        'Open the order and tell us that you are returning it.',
        'We move your next payment by two weeks while the store looks at it.',
      ],
      'Keep the receipt or the tracking number until your refund shows.',
    ],
    refundTime: [
      'When will I get my refund?',
      'As soon as the store has told us, we take the refund off your remaining payments, beginning with the last.',
      'Anything that you have overpaid goes back to your card within <b>ten working days</b>.',
    ],
    whyVerify: [
      'Why do you verify my identity?',
      'The law asks us to know our customers, and it keeps others from shopping in your name.',
      'Usually your name, date of birth and address are enough. If they aren’t, we ask for a document such as a passport.',
    ],
    checkFailed: [
      'My identity check didn’t work',
      'Most checks fail over a small difference. Before you try again:',
      [
        'Write your name exactly as on the document, middle names included.',
        'Make sure that the document hasn’t expired.',
        'If you have just moved, try your previous address.',
      ],
      'Still stuck? Write to us, but leave document numbers out of your message.',
    ],
    limit: [
      'How is my spending limit decided?',
      'Everybody starts with a modest limit. It can grow as you pay on time, and may fall after a late payment.',
      'What you can spend today is your limit less what you still owe. It is an estimate: each purchase is approved by itself.',
    ],
    changeDetails: [
      'How do I change my e-mail or mobile number?',
      'Open your settings, then <b>Profile details</b>, and tap what you want to change. We send you codes to make sure that it is you.',
      'We never ask for a code or a password in a call or a message.',
    ],
  },
  statuses: { new: 'new', open: 'open', pending: 'pending', solved: 'solved' },
  thanks: 'That worked, thank you!',
  conversations: {
    refund: [
      'Velvet Row says they refunded part of my order. When will I see it?',
      'Good news: the refund has arrived, and your last payment is now lower.',
    ],
    mobile: [
      'I have a new mobile number and no longer get your codes.',
      'Thanks for confirming your details. Your number is up to date.',
    ],
    return: [
      'I am returning this order. Do I still have to make the next payment?',
      'Not yet: we have moved it by two weeks, so that the store can take your return in first.',
    ],
  },
};
