import type { ReactNode } from 'react';

import { AmericanExpressIcon } from '#/core/icons/AmericanExpressIcon';
import { ApplePayIcon } from '#/core/icons/ApplePayIcon';
import { CirrusIcon } from '#/core/icons/CirrusIcon';
import { DinnerClubIcon } from '#/core/icons/DinnerClubIcon';
import { DiscoverIcon } from '#/core/icons/DiscoverIcon';
import { JCBIcon } from '#/core/icons/JCBIcon';
import { LumoraMarkIcon } from '#/core/icons/LumoraMarkIcon';
import { MaestroIcon } from '#/core/icons/MaestroIcon';
import { MasterCardIcon } from '#/core/icons/MasterCardIcon';
import { UnionPayIcon } from '#/core/icons/UnionPayIcon';
import { VisaIcon } from '#/core/icons/VisaIcon';
import type { Picture } from '../drawing/renderPictures';
import { gpcHero, gpcHeroAu } from './challengeHeroes';
import { frequentFlyer } from './frequentFlyerPicture';
import { cardGuest, loyaltyGuest, myLumoraGuest } from './guestPictures';
import { joiningPictures } from './joiningPictures';
import { loyaltyPictures } from './loyaltyPictures';
import { clusterMarker, defaultMarker, selectedMarker } from './mapMarkers';
import { notificationPicture, varnelMark } from './notificationPicture';
import { bank, cash, tindleSquare } from './paymentPictures';
import { pinCodePicture } from './pinCodePicture';
import { serviceCardPictures } from './serviceCardPictures';

const card = (drawing: ReactNode): Picture => ({ width: 40, height: 24, drawing });
const scene = (drawing: ReactNode): Picture => ({ width: 240, height: 180, drawing });
const notification = (brand: string, message: string): Picture => ({
  width: 240,
  height: 280,
  drawing: notificationPicture(brand, message),
});

/** Every picture by its path under app/core/images, with its size in layout units. */
export const pictures: Record<string, Picture> = {
  'payment/paymentAmexSquared': card(<AmericanExpressIcon />),
  'payment/paymentCirrus': card(<CirrusIcon />),
  'payment/paymentDinersClub': card(<DinnerClubIcon />),
  'payment/paymentDiscover': card(<DiscoverIcon />),
  'payment/paymentJCB': card(<JCBIcon />),
  'payment/paymentMaestro': card(<MaestroIcon />),
  'payment/paymentMasterCard': card(<MasterCardIcon />),
  'payment/paymentUnionPay': card(<UnionPayIcon />),
  'payment/paymentVisa': card(<VisaIcon />),
  'payment/paymentApplePay': card(<ApplePayIcon />),
  'payment/paymentTindleSquared': { width: 40, height: 40, drawing: tindleSquare },
  'payment/paymentCash': card(cash),
  'payment/paymentBank': card(bank),
  'guest/cardGuest': scene(cardGuest),
  'guest/loyaltyGuest': scene(loyaltyGuest),
  'guest/myLumoraGuest': scene(myLumoraGuest),
  '../loyalty/challenges/images/gpcHero': { width: 400, height: 280, drawing: gpcHero },
  '../loyalty/challenges/images/gpcHeroAu': { width: 400, height: 280, drawing: gpcHeroAu },
  '../login/images/en/pincode': {
    width: 220,
    height: 280,
    drawing: pinCodePicture('Enter your PIN'),
  },
  '../login/images/fr/pincode': {
    width: 220,
    height: 280,
    drawing: pinCodePicture('Entrez votre NIP'),
  },
  '../register/prompts/images/notificationLumora': notification('Lumora', 'New offers for you'),
  '../register/prompts/images/notificationLumoraFrench': notification(
    'Lumora',
    'Des offres pour vous',
  ),
  '../register/prompts/images/notificationVarnel': notification('Varnel', 'New offers for you'),
  '../register/prompts/images/logo': { width: 32, height: 28, drawing: <LumoraMarkIcon /> },
  '../register/prompts/images/logoVarnel': { width: 32, height: 28, drawing: varnelMark },
  ...serviceCardPictures,
  ...loyaltyPictures,
  ...joiningPictures,
  'posCard/inStoreMap/map-marker-default': { width: 32, height: 32, drawing: defaultMarker },
  'posCard/inStoreMap/map-marker-cluster': { width: 32, height: 32, drawing: clusterMarker },
  'posCard/inStoreMap/map-marker-selected': { width: 44, height: 44, drawing: selectedMarker },
  qffLogo: { width: 220, height: 64, drawing: frequentFlyer },
};
