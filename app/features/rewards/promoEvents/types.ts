import type { Resource } from '#/features/shopping/stores/answers';
import type { CategoryResource } from '#/features/shopping/stores/categories/answers';
import type { ResolvedCategoryRecord } from '#/features/shopping/stores/categories/types';

/** A promotion that the consumer has been given. */
export interface AssignedPromotion {
  title?: string;
  description?: string;
  promoType?: string;
  promoDiscount?: string;
}

export interface ActivePromotionsAnswer {
  latestAssignedPromotion?: AssignedPromotion | null;
}

/** A banner, as the shop directory sends it. */
export interface PromoEventResource extends Resource {
  attributes: {
    title?: string | null;
    url?: string | null;
    /** May lack its scheme. */
    mobile_image_url?: string | null;
    /** A list, or a record by position. */
    display_category_ids?: (number | string)[] | Record<string, number | string> | null;
    display_on_home_page?: boolean;
  };
  relationships?: { category?: { data?: Resource | null } };
}

export interface PromoEventsAnswer {
  data: PromoEventResource[];
  included?: CategoryResource[];
}

export interface ShapedPromoEvent {
  id: string;
  type?: string;
  url?: string | null;
  imageUrl?: string | null;
  /** The loyalty program's banner has neither. */
  title?: string | null;
  category?: ResolvedCategoryRecord;
}

export interface PromoEventsState {
  fetchedIds: string[];
  hasDoneFirstFetch: boolean;
  items: Record<string, PromoEventResource>;
  /** Apart from the events: an id is unique among its own kind alone. */
  categories: Record<string, ResolvedCategoryRecord>;
  isFetching: boolean;
  errorMessage?: string;
  errorKey?: string;
  latestAssignedPromotion: AssignedPromotion | null;
  showPromoTooltip: boolean;
}
