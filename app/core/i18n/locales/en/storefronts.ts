/*
 * Words the storefront feature in English: the entry point, the sheet introducing a merchant's
 * page, and the text for sharing it.
 */
import type { LocaleTable } from '../LocaleTable';

/**
 * Both share texts need merchantName and appName, while bottomSheet needs just merchantName:
 * Corner Shop gives "A curated shop from Corner Shop".
 */
export const storefronts: LocaleTable = {
  cta: 'Shop now',
  personalizedHeader: 'Suggested Products for You',
  share: {
    title: '{{merchantName}} Storefront on {{appName}}',
    message: 'Hey! Check out {{merchantName}} on {{appName}}.',
  },
  bottomSheet: {
    header: 'Storefront',
    title: 'A curated shop from {{merchantName}}',
    desc: 'Discover more from {{merchantName}}, including their latest products and ongoing deals.',
    cta: 'Check out the Storefront!',
  },
  entryPoint: {
    title: 'Explore Storefronts',
    subTitle: 'Collections, offers and more from top brands.',
  },
};
