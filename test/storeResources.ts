import { action, type AppAction, NO_ACTION } from '#/core/state/actions';
import type { LocationResource } from '#/features/inStore/locations/answers';
import type { StoreAttributes, StoreResource } from '#/features/shopping/stores/answers';
import { rootReducer } from '#/shell/rootReducer';

export const storeResource = (
  id: string,
  attributes: Partial<StoreAttributes> = {},
  locationId?: string,
): StoreResource => ({
  id,
  type: 'stores',
  attributes: {
    name: `Store ${id}`,
    main_image_url: `//pictures.test/${id}.png`,
    new_logo_url: `http://logos.test/${id}.png`,
    has_locations: false,
    merchant_id: Number(id) + 100,
    single_use_payment: false,
    shop_url: `https://${id}.test`,
    ...attributes,
  },
  relationships: { locations: { data: locationId ? { id: locationId } : null } },
});

export const locationResource = (
  id: string,
  storeId: string,
  distance?: string,
): LocationResource => ({
  id,
  type: 'locations',
  attributes: { full_address: `${id} High Street`, distance_to_user: distance },
  relationships: { store: { data: { id: storeId } } },
});

/** The whole state after these actions. No flow sees them. */
export const stateAfter = (...actions: AppAction[]) =>
  actions.reduce(
    (state, each) => rootReducer(state, each),
    rootReducer(undefined, action(NO_ACTION)),
  );

export const idsOf = (items: readonly ({ id?: string } | undefined)[] = []) =>
  items.map(item => item?.id);
