import type { FastifyReply } from 'fastify';

import { shopSiteOf, storePageOf, wordmarkOf } from '../../links';
import { escapeHtml, sendDocument } from '../../pages';
import { countryOf, formatPrice, type Audience } from '../../records/directory';
import { brandOf } from '../../state/brands';
import { splitEvenly } from '../../state/money';
import { instalmentCountOf } from '../../state/orders/instalmentCount';
import { offerOf } from '../offers';
import { SETTINGS } from '../settings';
import type { Store } from '../stores';
import { MOST_OF_ONE } from './bag';
import { SHOP_SCRIPT } from './script';
import { SHOP_STYLE } from './style';
import { shopWords } from './texts';

export interface Visit {
  store: Store;
  audience: Audience;
}

export interface ShopPage {
  name: 'window' | 'product' | 'bag' | 'checkout' | 'thanks';
  title: string;
  content: string;
}

const BAG_ICON =
  '<svg viewBox="0 0 24 24" fill="none" stroke="currentColor" stroke-width="1.7" stroke-linejoin="round">' +
  '<path d="M5 8h14l1 13H4zM8.5 11V6.5a3.5 3.5 0 0 1 7 0V11"/></svg>';

export const linkTo = ({ store, audience }: Visit, page: ShopPage['name']) =>
  escapeHtml(
    page === 'window'
      ? storePageOf(store, audience.host, audience.locale)
      : `${shopSiteOf(store, audience.host)}/shop/stores/${store.id}/${page}?locale=${audience.locale}`,
  );

/** Shops that are paid by single-use card know nothing of the service. */
export const serviceLine = ({ store, audience }: Visit, cents: number) => {
  if (store.isSingleUse) return '';
  const countryCode = countryOf(audience);
  const parts = splitEvenly(cents, instalmentCountOf({ countryCode }));
  return (
    `<p><small><b class="service">${brandOf(countryCode)}</b> ${parts.length} ` +
    `${shopWords(audience.locale).inParts.replace('{amount}', formatPrice(parts[0], audience))}</small></p>`
  );
};

export const sendShopPage = (reply: FastifyReply, visit: Visit, page: ShopPage) => {
  const { store, audience } = visit;
  const { locale } = audience;
  const words = shopWords(locale);
  const { floor, glow } = SETTINGS[store.setting];
  const offer = page.name === 'window' || page.name === 'product' ? offerOf(store, locale) : null;
  return sendDocument(reply, {
    locale,
    title: page.title,
    style: `:root{--ink:color-mix(in srgb,${floor} 80%,#000);--tint:${glow}}${SHOP_STYLE}`,
    body:
      `<body data-shop="/shop/stores/${store.id}" data-query="?locale=${locale}" data-page="${page.name}" data-most="${MOST_OF_ONE}" data-failed="${words.failed}">` +
      (offer ? `<aside>${[offer.text, offer.code].filter(Boolean).join(' · ')}</aside>` : '') +
      `<header><a href="${linkTo(visit, 'window')}"><img alt="${escapeHtml(store.name)}" src="${wordmarkOf(store, '')}"></a>` +
      `<a class="bag" aria-label="${words.bag}" href="${linkTo(visit, 'bag')}">${BAG_ICON}<b hidden></b></a></header>` +
      `${page.content}<script>{${SHOP_SCRIPT}}</script>`,
  });
};
