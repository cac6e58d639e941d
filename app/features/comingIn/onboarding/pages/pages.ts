import type { ComponentType } from 'react';

import { Page0 } from './Page0';
import { Page1 } from './Page1';
import { Page2 } from './Page2';
import { Page3 } from './Page3';
import type { PageProps } from './pageProps';

interface CarouselPage {
  /** For analytics. */
  name: string;
  Page: ComponentType<PageProps>;
}

const information = { name: 'Information', Page: Page0 };
const brands = { name: 'Shop to brands', Page: Page1 };
const favourites = { name: 'Favorites and wishlists', Page: Page2 };
export const createAccount = { name: 'Create an Account', Page: Page3 };

export const allPages: CarouselPage[] = [information, brands, favourites, createAccount];
export const pagesWithoutFavourites = allPages.filter(page => page !== favourites);
