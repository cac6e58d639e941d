/*
 * Connects a slot to the store: picks its ads, drops those with nothing to show, and passes them
 * to `AdCarousel` with the flags it needs.
 */
import { shallowEqual } from 'react-redux';

import { getSpotlightVideoEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import {
  containsAdmobEvent,
  getNativeDisplayAd,
  hasSomethingToShow,
  isNativeDisplayEvent,
} from '../adKinds';
import { filterEvents } from '../filterEvents';
import { getAdsBySlot, getHasDoneFirstFetch } from '../selectors';
import { AdCarousel, type AdSlotProps } from './AdCarousel';

/** A native display ad shares its slot with no other. */
const getShownAds = (state: RootState, slotName: string) => {
  const events = filterEvents(state, getAdsBySlot(state, slotName)).filter(hasSomethingToShow);
  // Of several native display ads, the first is kept.
  const [spotlight] = getNativeDisplayAd(events);
  return spotlight ? [spotlight] : events;
};

/** The carousel of a slot's ads. Nothing is drawn while it has none. */
export const AdEventContainer = (props: AdSlotProps) => {
  // The selector may build a new array on each run; `shallowEqual` compares the elements, so the
  // same ads in the same order cause no redraw when other parts of the store change.
  const events = useAppSelector(state => getShownAds(state, props.slotName), shallowEqual);
  return (
    <AdCarousel
      {...props}
      events={events}
      bounces={!events.some(isNativeDisplayEvent)}
      containsAdmob={containsAdmobEvent(events)}
      hasDoneFirstFetch={useAppSelector(getHasDoneFirstFetch)}
      spotlightVideoEnabled={useAppSelector(getSpotlightVideoEnabled)}
    />
  );
};
