import addLumoraCardToGoogle from '../images/lumora/en/addLumoraCardToWallet_android.png';
import addLumoraCardToApple from '../images/lumora/en/addLumoraCardToWallet_ios.png';
import addLumoraCardToSamsung from '../images/lumora/en/addLumoraCardToWallet_samsungpay.png';
import addLumoraMasterCardToGoogle from '../images/lumora/en/addLumoraMasterCardToWallet_android.png';
import addLumoraMasterCardToApple from '../images/lumora/en/addLumoraMasterCardToWallet_ios.png';
import addMembershipMasterCardToGoogle from '../images/lumora/en/addMembershipMasterCardToWallet_android.png';
import addMembershipMasterCardToApple from '../images/lumora/en/addMembershipMasterCardToWallet_ios.png';
import addMembershipMasterCardToSamsung from '../images/lumora/en/addMembershipMasterCardToWallet_samsungpay.png';
import addMembershipVisaCardToGoogle from '../images/lumora/en/addMembershipVisaCardToWallet_android.png';
import addMembershipVisaCardToApple from '../images/lumora/en/addMembershipVisaCardToWallet_ios.png';
import addMembershipVisaCardToSamsung from '../images/lumora/en/addMembershipVisaCardToWallet_samsungpay.png';
import appleWalletButton from '../images/lumora/en/appleWalletButton.png';
import googlePayButton from '../images/lumora/en/googlePayButton.png';
import lumoraCard from '../images/lumora/en/lumoraCard.png';
import membershipMasterCard from '../images/lumora/en/membershipMasterCard.png';
import membershipVisaCard from '../images/lumora/en/membershipVisaCard.png';
import samsungPayButton from '../images/lumora/en/samsungPayButton.png';
import shopInStore from '../images/lumora/en/shopInStore.png';
import shopInStoreUS from '../images/lumora/en/shopInStoreUS.png';
import topBrands from '../images/lumora/en/topBrands.png';
import topBrandsUS from '../images/lumora/en/topBrandsUS.png';
import topDeals from '../images/lumora/en/topDeals.png';
import topDealsUS from '../images/lumora/en/topDealsUS.png';
import addVarnelCardToGoogle from '../images/varnel/en/addLumoraCardToWallet_android.png';
import addVarnelCardToApple from '../images/varnel/en/addLumoraCardToWallet_ios.png';
import addVarnelCardToSamsung from '../images/varnel/en/addLumoraCardToWallet_samsungpay.png';
import shopInStoreGB from '../images/varnel/en/shopInStoreGB.png';
import varnelCard from '../images/varnel/en/varnelCard.png';
import { NFCPaymentMethods } from '../types';

const US = ['en-US'];
const AU = ['en-AU'];
const GB = ['en-GB'];
const EUROPE = [...GB, 'fr-FR', 'it-IT', 'es-ES'];
const US_CA_NZ = ['en-US', 'en-CA', 'en-NZ'];
const CA_NZ_AU = ['en-CA', 'en-NZ', 'en-AU'];

const APPLE = { platform: ['ios'], tag: [NFCPaymentMethods.ApplePay] };
const GOOGLE = { platform: ['android'], tag: [NFCPaymentMethods.GooglePay] };
const SAMSUNG = { platform: ['android'], tag: [NFCPaymentMethods.SamsungPay] };

/** The first entry that fits wins. */
export const cardImageTable = {
  lumoraCard: [
    { locale: US, membership: true, image: membershipVisaCard },
    { locale: AU, membership: true, image: membershipMasterCard },
    { locale: EUROPE, image: varnelCard },
    { image: lumoraCard },
  ],
  addToWallet: [
    { ...APPLE, locale: US, membership: true, image: addMembershipVisaCardToApple },
    { ...GOOGLE, locale: US, membership: true, image: addMembershipVisaCardToGoogle },
    { ...SAMSUNG, locale: US, membership: true, image: addMembershipVisaCardToSamsung },
    { ...APPLE, locale: AU, membership: true, image: addMembershipMasterCardToApple },
    { ...GOOGLE, locale: AU, membership: true, image: addMembershipMasterCardToGoogle },
    { ...SAMSUNG, locale: AU, membership: true, image: addMembershipMasterCardToSamsung },
    { ...APPLE, locale: US_CA_NZ, image: addLumoraCardToApple },
    { ...APPLE, locale: AU, image: addLumoraMasterCardToApple },
    { ...GOOGLE, locale: US_CA_NZ, image: addLumoraCardToGoogle },
    { ...GOOGLE, locale: AU, image: addLumoraMasterCardToGoogle },
    { ...APPLE, locale: EUROPE, image: addVarnelCardToApple },
    { ...GOOGLE, locale: EUROPE, image: addVarnelCardToGoogle },
    { ...SAMSUNG, locale: [...US_CA_NZ, ...AU], image: addLumoraCardToSamsung },
    { ...SAMSUNG, locale: EUROPE, image: addVarnelCardToSamsung },
  ],
  addToWalletButton: [
    { ...GOOGLE, image: googlePayButton },
    { ...SAMSUNG, image: samsungPayButton },
    { ...APPLE, image: appleWalletButton },
  ],
  howItWorksTopBrands: [
    { locale: US, image: topBrandsUS },
    { locale: CA_NZ_AU, image: topBrands },
  ],
  howItWorksShopInStore: [
    { locale: US, image: shopInStoreUS },
    { locale: CA_NZ_AU, image: shopInStore },
    { locale: GB, image: shopInStoreGB },
  ],
  howItWorksTopDeals: [
    { locale: US, image: topDealsUS },
    { locale: CA_NZ_AU, image: topDeals },
  ],
};
