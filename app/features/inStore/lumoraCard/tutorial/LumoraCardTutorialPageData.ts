/*
 * Builds the tutorial's pages, in order, as plain records that the container maps to TutorialPage.
 * Flags and country decide which pages there are, and small builder functions fill each one. The
 * texts are translated when the list is built, not when the module loads, so they follow the
 * language of that moment.
 */
import type { ImageSourcePropType } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import type { LottieDocument } from '#/platform/views/lottie.types';
import { getActivationArt } from '../art/getActivationArt';

/**
 * The kind decides which component draws the middle of the page. Data may be missing for a picture
 * or an animation, and PageArt then draws the map.
 */
export type PageContent =
  | { kind: 'benefits' | 'stores' | 'map' }
  | { kind: 'picture'; data?: ImageSourcePropType }
  | { kind: 'animation'; data?: LottieDocument };

export interface TutorialPageRecord {
  /**
   * Serves as React key, and the container compares it with the two constants below to choose a
   * page's behaviour.
   */
  key: string;
  title: string;
  /** May hold bold segments. */
  text: string;
  content: PageContent;
  button: string;
  buttonType?: 'primary-dark';
  footerText?: string | false;
  /**
   * The terms line is drawn only if this is set; termsText alone shows nothing.
   */
  termsLinkText?: string | false;
  termsText?: string | false;
}

export const BENEFITS_PAGE = 'education-card-benefits';
export const ACTIVATE_PAGE = 'education-card-activate';

const benefitsPage = (): TutorialPageRecord => ({
  key: BENEFITS_PAGE,
  title: t('POS.card.lumoraCard.educationCardBenefits.title'),
  text: t('POS.card.lumoraCard.educationCardBenefits.text'),
  content: { kind: 'benefits' },
  button: t('POS.card.lumoraCard.educationCardBenefits.button'),
  buttonType: 'primary-dark',
  footerText: t('POS.card.lumoraCard.educationCardBenefits.footerText'),
});

/**
 * In GB the terms take the place of the footer text. The button's text differs with isSimplified,
 * which also decides whether the stores page follows.
 */
const inStorePage = (isSimplified: boolean, isGB: boolean): TutorialPageRecord => ({
  key: 'education-card-in-store',
  title: t('POS.card.lumoraCard.educationCardInStore.title'),
  text: t('POS.card.lumoraCard.educationCardInStore.text'),
  content: { kind: 'stores' },
  button: isSimplified
    ? t('POS.card.lumoraCard.educationCardInStore.button')
    : t('POS.card.lumoraCard.educationCardInStore.buttonExperiment'),
  footerText: !isGB && t('POS.card.lumoraCard.educationCardInStore.footerText'),
  termsLinkText: isGB && t('POS.card.lumoraCard.educationCardInStore.termsLinkText'),
  termsText: isGB && t('POS.card.lumoraCard.educationCardInStore.termsText'),
});

const storesPage = (): TutorialPageRecord => {
  // The tab's own label goes into the texts, so that they name it just as the tab bar does.
  const names = { tabName: t('tabBar.inStore') };
  return {
    key: 'education-card-stores',
    title: t('POS.card.lumoraCard.educationCardStores.title', names),
    text: t('POS.card.lumoraCard.educationCardStores.text', names),
    content: { kind: 'map' },
    button: t('POS.card.lumoraCard.educationCardStores.button'),
  };
};

const activatePage = (countryCode: CountryCode): TutorialPageRecord => {
  const authorise = t('authorise');
  // Turns "AUTHORISE" or "authorise" into "Authorise". The translation must not be empty, since
  // its first character is read.
  const capitalised = { authorise: authorise[0].toUpperCase() + authorise.slice(1).toLowerCase() };
  // One call returns either type of art, hence the casts below. The test for GB on iOS must agree
  // with what getActivationArt returns there.
  const data = getActivationArt(countryCode);
  return {
    key: ACTIVATE_PAGE,
    title: t('POS.card.lumoraCard.educationCardActivate.title', capitalised),
    text: t('POS.card.lumoraCard.educationCardActivate.text', {
      authorise,
      button: t('POS.card.lumoraCard.cardSetup.button', capitalised),
    }),
    content:
      countryCode === 'GB' && isIOS
        ? { kind: 'picture', data: data as ImageSourcePropType | undefined }
        : { kind: 'animation', data: data as LottieDocument | undefined },
    button: t('POS.card.lumoraCard.educationCardActivate.button'),
    footerText: t('POS.card.lumoraCard.educationCardActivate.footerText'),
  };
};

/**
 * The first page is always there, so the list is never empty. With all flags off it holds
 * in-store, stores and activate; direct to wallet with benefits leaves the benefits page alone.
 */
export const LumoraCardTutorialPageData = (
  isDirectToWallet = false,
  isSimplified = false,
  hasBenefits = false,
  countryCode: CountryCode,
): TutorialPageRecord[] => [
  hasBenefits ? benefitsPage() : inStorePage(isSimplified, countryCode === 'GB'),
  ...(hasBenefits || isSimplified ? [] : [storesPage()]),
  ...(isDirectToWallet ? [] : [activatePage(countryCode)]),
];
