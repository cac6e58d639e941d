import { escapeHtml } from '../../pages';
import { SETTINGS } from '../settings';
import type { Store } from '../stores';
import type { Wording } from '../wording';

export const GIFT_CARD_ID = 'gift-card';
export const GIFT_CARD_PRICE = 5000;
export const GIFT_CARD: Wording = ['Gift card', 'Carte cadeau', 'Carta regalo', 'Tarjeta regalo'];

/** The one thing in every shop that a single-use card may not buy. */
export const isGiftCardName = (name: string) => GIFT_CARD.some(word => name.includes(word));

export const drawGiftCard = ({ name, setting }: Store) => {
  const { wall, glow, floor } = SETTINGS[setting];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400">
<rect width="400" height="400" fill="${glow}"/>
<g transform="rotate(-8 200 200)">
<rect x="56" y="116" width="296" height="186" rx="18" fill="${floor}" opacity=".25"/>
<rect x="50" y="106" width="296" height="186" rx="18" fill="${floor}"/>
<path d="M270 106h22v186h-22zM50 158h296v20H50z" fill="${wall}"/>
<path d="M281 168c-46-52-74-6 0 0 46-52 74-6 0 0l-24 38m24-38 24 38" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>
<text x="72" y="264" fill="#fff" font-family="system-ui,sans-serif" font-size="20" font-weight="700">${escapeHtml(name)}</text>
</g></svg>`;
};
