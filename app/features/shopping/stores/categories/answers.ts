import type { Resource } from '../answers';

interface Relationship {
  data?: Resource[];
  links?: { related?: string };
}

/** A category, or an item of the navigation: `type` says which, and so which attributes it has. */
export interface CategoryResource extends Resource {
  attributes: {
    slug: string;

    // "categories"
    name?: string;
    highlighted?: boolean;
    position?: number;
    pinned?: boolean;
    page_description?: string | null;

    // "navigation_items"
    title?: string;
    category_id?: number | string | null;
    link?: string | null;
    parent_id?: number | string | null;
    bold?: boolean;
    color?: { name?: string | null; hex_code?: string | null } | null;
    row?: number;
    updated_at?: string;
  };
  relationships?: {
    stores?: Relationship;
    featured_stores?: Relationship;
    children?: Relationship;
    sub_navigation_items?: Relationship;
    top_stores?: Relationship;
    top_store_categories?: Relationship;
  };
}

export interface StoreCategoryResource extends Resource {
  attributes?: {
    store_id?: number | string | null;
    category_id?: number | string | null;
    main_image_url?: string | null;
    featured_image_url?: string | null;
  };
}

export interface CategoriesAnswer {
  data?: CategoryResource[];
  included?: CategoryResource[];
}

export interface FeaturedCategoriesAnswer {
  data?: CategoryResource[];
  /** The top stores, and their joins with the categories. */
  included?: StoreCategoryResource[];
}
