import { countryOf, formatPrice } from '../../records/directory';
import { brandOf } from '../../state/brands';
import { EXPRESS_DELIVERY } from './bag';
import { linkTo, type ShopPage, type Visit } from './layout';
import { shopWords } from './texts';

const ADDRESS = 'AddressDetails.PostalAddress';
const CARD = 'CreditCards.CreditCard';

const TICK =
  '<svg viewBox="0 0 24 24"><circle cx="12" cy="12" r="12" fill="var(--tint)"/>' +
  '<path d="m7 12.5 3.4 3.4L17 9" fill="none" stroke="var(--ink)" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/></svg>';

const goOn = (visit: Visit, look = 'quiet') =>
  `<a class="button ${look}" href="${linkTo(visit, 'window')}">${shopWords(visit.audience.locale).goOn}</a>`;

export const bagPage = (visit: Visit): ShopPage => {
  const words = shopWords(visit.audience.locale);
  return {
    name: 'bag',
    title: words.bag,
    content:
      `<main><h1>${words.bag}</h1><div id="bag"></div><p role="alert"></p>` +
      `<a class="button" data-needs-goods hidden href="${linkTo(visit, 'checkout')}">${words.checkout}</a>${goOn(visit)}</main>`,
  };
};

/** `data-fill` holds the name by which a form filler knows the field. */
const field = (label: string, fill: string, attributes = '') =>
  `<label class="field">${label}<input data-fill="${fill}" autocomplete="off" ${attributes}></label>`;

const deliveryFields = ({ audience }: Visit) => {
  const words = shopWords(audience.locale);
  const choice = (label: string, price: string, attributes: string) =>
    `<label class="choice"><input type="radio" name="delivery" ${attributes}>${label}<b>${price}</b></label>`;
  return (
    `<h2>${words.delivery}</h2>` +
    field(words.email, 'ContactDetails.Emails.Email.Address', 'type="email"') +
    field(words.street, `${ADDRESS}.AddressLine1`) +
    `<div class="pair">${field(words.town, `${ADDRESS}.Suburb`)}${field(words.postcode, `${ADDRESS}.PostalCode`)}</div>` +
    choice(words.standard, words.free, 'checked') +
    choice(words.express, formatPrice(EXPRESS_DELIVERY, audience), 'id="express"')
  );
};

const cardPayment = ({ audience }: Visit) => {
  const words = shopWords(audience.locale);
  return (
    `<h2>${words.payment}</h2>` +
    field(words.holder, `${CARD}.NameOnCard`, 'required') +
    field(words.number, `${CARD}.Number`, 'name="number" inputmode="numeric" required') +
    `<div class="pair">${field(words.expiry, `${CARD}.Expiry`, 'name="expiry" required')}` +
    `${field(words.code, `${CARD}.CCV`, 'name="code" inputmode="numeric" required')}</div>` +
    `<p role="alert"></p><button id="pay" class="button">${words.placeOrder}</button>`
  );
};

const servicePayment = ({ audience }: Visit) =>
  `<p role="alert"></p><button id="pay" class="button service">${shopWords(audience.locale).payWith} ${brandOf(countryOf(audience))}</button>` +
  '<div id="lumora__iframe-checkout-container" class="portal" hidden></div>';

export const checkoutPage = (visit: Visit): ShopPage => {
  const words = shopWords(visit.audience.locale);
  const payment = visit.store.isSingleUse ? cardPayment : servicePayment;
  return {
    name: 'checkout',
    title: words.checkout,
    content:
      `<main><h1>${words.checkout}</h1><div id="bag"></div>` +
      `<label class="field" data-needs-goods>${words.discountCode}<input id="code" autocomplete="off" autocapitalize="characters"></label>` +
      `<form data-needs-goods>${deliveryFields(visit)}${payment(visit)}</form>` +
      `<a class="button quiet" href="${linkTo(visit, 'bag')}">${words.editBag}</a>` +
      `<a id="thanks" hidden href="${linkTo(visit, 'thanks')}"></a></main>`,
  };
};

export const thanksPage = (visit: Visit): ShopPage => {
  const words = shopWords(visit.audience.locale);
  return {
    name: 'thanks',
    title: words.thanks,
    content:
      `<main class="thanks"${visit.store.isSingleUse ? '' : ' data-has-service'}>${TICK}` +
      `<h1>${words.thanks}</h1><p>${words.onItsWay}</p>${goOn(visit, '')}</main>`,
  };
};
