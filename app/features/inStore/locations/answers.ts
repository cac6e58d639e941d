import type { Resource, StoreResource } from '#/features/shopping/stores/answers';
import type { OpenPeriod } from './types';

export interface LocationResource extends Resource {
  attributes?: {
    full_address?: string;
    latitude?: number;
    longitude?: number;
    distance_to_user?: string | null;
    shop_name?: string;
  };
  relationships?: { store?: { data?: Resource | null } };
}

export interface LocationsAnswer {
  data?: LocationResource[];
  included?: StoreResource[];
}

export interface PlaceDetailsResource extends Partial<Resource> {
  attributes?: {
    formatted_phone_number?: string;
    business_status?: string;
    open_now?: boolean;
    open_periods?: OpenPeriod[];
    google_maps_url?: string;
    rating?: number;
    user_ratings_total?: number;
    price_level?: number;
  };
}

export interface CarouselsAnswer {
  data?: {
    attributes: { carousel_type: string; slug: string; title: string; offers_only: boolean };
    relationships?: { near_locations?: { data?: Resource[] } };
  }[];
  included?: (LocationResource | StoreResource)[];
}

export interface InStoreCategoryResource extends Resource {
  attributes: { title: string; category_id: number; slug: string; main_image_url?: string | null };
}

export interface InStoreCategoriesAnswer {
  data?: InStoreCategoryResource[];
  meta?: { carousel_title?: string };
}

export interface GeocodeAnswer {
  status?: string;
  results?: { geometry?: { location?: { lat: number; lng: number } } }[];
}
