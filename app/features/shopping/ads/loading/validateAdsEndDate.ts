import type { Dayjs } from 'dayjs';

import { dayjs } from '#/core/i18n/dayjs';
import { localOffsetTime } from '#/core/requests/serverClock';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { setSponsoredCategoryStores } from '#/features/shopping/stores/actions';
import { getSponsoredCategoryStores } from '#/features/shopping/stores/selectors';
import { setFilteredADEvents } from '../actions';
import { getAds } from '../selectors';
import type { AdEventRecord } from '../types';

/** Milliseconds that an ad has left, by the server's clock. */
const timeLeft = (read: (date: string) => Dayjs) => {
  const now = Date.now() + (localOffsetTime ?? 0);
  return (ad: AdEventRecord | null) => (ad?.endDate ? read(ad.endDate).valueOf() - now : Infinity);
};

function* validateBannerAds(): Saga {
  const left = timeLeft(date => dayjs.utc(date));
  const slots = Object.entries(yield* select(getAds));
  if (!slots.some(([, ads]) => ads?.some(ad => left(ad) < 0))) return;
  const running = slots.map(([slot, ads]) => [slot, ads?.filter(ad => left(ad) > 0)]);
  yield* put(setFilteredADEvents(Object.fromEntries(running)));
}

function* validateSponsoredCategoryStores(): Saga {
  const left = timeLeft(date => dayjs(date));
  const categories = Object.entries(yield* select(getSponsoredCategoryStores));
  if (!categories.some(([, slots]) => slots?.storeAds?.some(ad => left(ad) < 0))) return;
  for (const [id, slots] of categories) {
    const running = slots?.storeAds?.filter(ad => ad && left(ad) > 0) ?? [];
    yield* put(setSponsoredCategoryStores(id, running));
  }
}

/** Drops the ads whose end has passed. An end that names no zone is UTC for a banner, the device's time for a tile. */
export function* validateAdsEndDate(): Saga {
  yield* validateBannerAds();
  yield* validateSponsoredCategoryStores();
}
