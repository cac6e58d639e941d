import type { Infer } from 'superstruct';

import type {
  favoriteProductSchema,
  productWishlistSchema,
} from '#/core/requests/kestro/calls/favouriteCalls';
import type { PRODUCT_FAVORITE, SHOP_FAVORITE } from './constants';

export type FavoriteKind = typeof SHOP_FAVORITE | typeof PRODUCT_FAVORITE;

type Text = string | null;

interface OfferDetails {
  text?: Text;
  url?: Text;
  terms?: Text;
  ctaTitle?: Text;
  teaser?: Text;
  active?: boolean;
}

interface ShopDetails {
  id: string | number;
  url?: string;
  name?: Text;
  imageUrl?: Text;
  merchantId?: string | number | null;
  permalink?: Text;
  hasLocations?: boolean;
  locationsUrl?: Text;
  textBlurb?: Text;
  description?: Text;
  logoUrl?: Text;
  merchantPage?: unknown;
  highlight?: unknown;
}

export interface ShopFavoriteAnswer {
  type: typeof SHOP_FAVORITE;
  createdAt: string;
  entity: ShopDetails & {
    offer?: (OfferDetails & { starts_at?: Text; ends_at?: Text }) | null;
    banner_image_url?: Text;
    singleUsePayment?: boolean;
  };
}

export type ProductFavoriteAnswer = Infer<typeof favoriteProductSchema>;
export type FavoriteAnswer = ShopFavoriteAnswer | ProductFavoriteAnswer;
export type Wishlist = Infer<typeof productWishlistSchema>;

export interface FavoritePrice {
  amount: Text;
  currency?: Text;
  formattedPrice?: Text;
}

/** A store or a product. Until the next fetch, one that was just added has its id alone. */
interface FavoriteEntity extends ShopDetails {
  offer?: OfferDetails & { startsAt?: Text; endsAt?: Text };
  bannerImageUrl?: Text;
  isSingleUseCardStore?: boolean;

  price?: FavoritePrice;
  originalPrice?: FavoritePrice;
  merchantName?: string;
  shopLogoUrl?: Text;
  shopId?: Text;
  availability?: Text;
  affiliateNetwork?: Text;
}

export interface FavoriteRecord {
  type: FavoriteKind;
  createdAt: string;
  /** The wishlist that holds the product. */
  collectionId?: string;
  entity: FavoriteEntity;
}

/** By `getFavoriteIndexKey`. */
export type FavoritesMap = Record<string, FavoriteRecord>;

/** One press of a heart. */
export type Press = Pick<FavoriteRecord, 'type' | 'entity'>;

export interface FavoritesState {
  /** All favourites are being fetched, or a page is being added. */
  isFetching: boolean;
  /** Until then it isn't known whether there are any. */
  hasDoneFirstFetch: boolean;
  favorites: FavoritesMap;
  /** Shown already, but not answered yet. */
  pressed: readonly Press[];
  addFavoriteRequestError: { message: string } | null;
  favoritesIntroTooltipVisible: boolean;
  favoritesBrowserTooltipVisible: boolean;
  isFavoritesInBudgetingMode: boolean;
  favoritesBudgetingTooltipVisible: boolean;
}
