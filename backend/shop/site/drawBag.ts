import { escapeHtml } from '../../pages';
import { countryOf, formatPrice } from '../../records/directory';
import { currencyOfCountry } from '../../state/money';
import { MOST_OF_ONE, type Bag } from './bag';
import { serviceLine } from './layout';
import { shopWords } from './texts';

type Line = Bag['lines'][number];

const steps = ({ id, name, quantity }: Line, { audience }: Bag) => {
  const { oneMore, oneFewer } = shopWords(audience.locale);
  const button = (step: number, label: string, sign: string) =>
    `<button type="button" data-id="${id}" data-step="${step}" aria-label="${label}: ${escapeHtml(name)}"` +
    `${quantity + step > MOST_OF_ONE ? ' disabled' : ''}>${sign}</button>`;
  return `<div class="steps">${button(-1, oneFewer, '−')}${quantity}${button(1, oneMore, '+')}</div>`;
};

const drawLine = (line: Line, bag: Bag, isEditable: boolean) => {
  const { quantity, price } = line;
  const [name, url, imageUrl] = [line.name, line.url, line.imageUrl].map(escapeHtml);
  return (
    `<li data-cart-product data-name="${name}" data-quantity="${quantity}" data-item-price="${price}" ` +
    `data-line-total="${price * quantity}" data-url="${url}" data-image-url="${imageUrl}">` +
    `<img alt="" src="${imageUrl}"><div><a href="${url}">${name}</a>` +
    `${isEditable ? steps(line, bag) : `<br><small>× ${quantity}</small>`}</div>` +
    `<b>${formatPrice(price * quantity, bag.audience)}</b></li>`
  );
};

const drawCode = ({ audience, code }: Bag) => {
  if (!code.typed) return '';
  const { discountCode, colon, codeRefused, codeFrom } = shopWords(audience.locale);
  const asked =
    code.minimum < Infinity ? `${codeFrom} ${formatPrice(code.minimum, audience)}` : codeRefused;
  const outcome = code.discount > 0 ? `−${formatPrice(code.discount, audience)}` : asked;
  return `<dt>${discountCode}${colon} ${escapeHtml(code.typed)}</dt><dd>${outcome}</dd>`;
};

const sums = (bag: Bag, isEditable: boolean) => {
  const { audience, subtotal, delivery, tax, total } = bag;
  const words = shopWords(audience.locale);
  const row = (label: string, cents: number) =>
    `<dt>${label}</dt><dd>${cents > 0 ? formatPrice(cents, audience) : words.free}</dd>`;
  const rest = `${drawCode(bag)}${row(words.delivery, delivery)}${tax > 0 ? row(words.tax, tax) : ''}${row(words.total, total)}`;
  return `<dl>${row(words.subtotal, subtotal)}${isEditable ? '' : rest}</dl>`;
};

/** The `data-cart` marks are what a form filler reads: the goods, without delivery and tax. */
export const drawBag = (bag: Bag, isEditable: boolean) => {
  const { audience, lines, subtotal, code, total } = bag;
  const content =
    lines.length === 0
      ? `<p>${shopWords(audience.locale).empty}</p>`
      : `<ul>${lines.map(line => drawLine(line, bag, isEditable)).join('')}</ul>` +
        `${sums(bag, isEditable)}${serviceLine(bag, isEditable ? subtotal : total)}`;
  return `<section data-cart data-total="${subtotal - code.discount}" data-currency="${currencyOfCountry(countryOf(audience))}">${content}</section>`;
};
