import type { ComponentType } from 'react';

import { AmericanExpressIcon } from './AmericanExpressIcon';
import type { CardMarkProps } from './CardMark';
import { CirrusIcon } from './CirrusIcon';
import { DinnerClubIcon } from './DinnerClubIcon';
import { DiscoverIcon } from './DiscoverIcon';
import { JCBIcon } from './JCBIcon';
import { MaestroIcon } from './MaestroIcon';
import { MasterCardIcon } from './MasterCardIcon';
import { UnionPayIcon } from './UnionPayIcon';
import { VisaIcon } from './VisaIcon';

const ICONS = new Map<string, ComponentType<CardMarkProps>>([
  ['AMEX', AmericanExpressIcon],
  ['CIRRUS', CirrusIcon],
  ['DINERS_CLUB', DinnerClubIcon],
  ['DISCOVER', DiscoverIcon],
  ['JCB', JCBIcon],
  ['MAESTRO', MaestroIcon],
  ['MASTERCARD', MasterCardIcon],
  ['UNION_PAY', UnionPayIcon],
  ['VISA', VisaIcon],
]);

/** The icon component of a card brand. */
export function cardSVGIcons(brand?: string | null): ComponentType<CardMarkProps> {
  return ICONS.get(brand ?? '') ?? VisaIcon;
}
