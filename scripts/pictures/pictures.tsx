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

/** Every picture by its path under app/, with its size in layout units. */
export const pictures: Record<string, Picture> = {
  'core/images/payment/paymentAmexSquared': card(<AmericanExpressIcon />),
  'core/images/payment/paymentCirrus': card(<CirrusIcon />),
  'core/images/payment/paymentDinersClub': card(<DinnerClubIcon />),
  'core/images/payment/paymentDiscover': card(<DiscoverIcon />),
  'core/images/payment/paymentJCB': card(<JCBIcon />),
  'core/images/payment/paymentMaestro': card(<MaestroIcon />),
  'core/images/payment/paymentMasterCard': card(<MasterCardIcon />),
  'core/images/payment/paymentUnionPay': card(<UnionPayIcon />),
  'core/images/payment/paymentVisa': card(<VisaIcon />),
  'core/images/payment/paymentApplePay': card(<ApplePayIcon />),
  'core/images/payment/paymentTindleSquared': { width: 40, height: 40, drawing: tindleSquare },
  'core/images/payment/paymentCash': card(cash),
  'core/images/payment/paymentBank': card(bank),
  'core/images/guest/cardGuest': scene(cardGuest),
  'core/images/guest/loyaltyGuest': scene(loyaltyGuest),
  'core/images/guest/myLumoraGuest': scene(myLumoraGuest),
  'features/rewards/loyalty/challenges/images/gpcHero': {
    width: 400,
    height: 280,
    drawing: gpcHero,
  },
  'features/rewards/loyalty/challenges/images/gpcHeroAu': {
    width: 400,
    height: 280,
    drawing: gpcHeroAu,
  },
  'features/comingIn/login/images/en/pincode': {
    width: 220,
    height: 280,
    drawing: pinCodePicture('Enter your PIN'),
  },
  'features/comingIn/login/images/fr/pincode': {
    width: 220,
    height: 280,
    drawing: pinCodePicture('Entrez votre NIP'),
  },
  'features/comingIn/register/prompts/images/notificationLumora': notification(
    'Lumora',
    'New offers for you',
  ),
  'features/comingIn/register/prompts/images/notificationLumoraFrench': notification(
    'Lumora',
    'Des offres pour vous',
  ),
  'features/comingIn/register/prompts/images/notificationVarnel': notification(
    'Varnel',
    'New offers for you',
  ),
  'features/comingIn/register/prompts/images/logo': {
    width: 32,
    height: 28,
    drawing: <LumoraMarkIcon />,
  },
  'features/comingIn/register/prompts/images/logoVarnel': {
    width: 32,
    height: 28,
    drawing: varnelMark,
  },
  ...serviceCardPictures,
  ...loyaltyPictures,
  ...joiningPictures,
  'core/images/posCard/inStoreMap/map-marker-default': {
    width: 32,
    height: 32,
    drawing: defaultMarker,
  },
  'core/images/posCard/inStoreMap/map-marker-cluster': {
    width: 32,
    height: 32,
    drawing: clusterMarker,
  },
  'core/images/posCard/inStoreMap/map-marker-selected': {
    width: 44,
    height: 44,
    drawing: selectedMarker,
  },
  'core/images/qffLogo': { width: 220, height: 64, drawing: frequentFlyer },
};
