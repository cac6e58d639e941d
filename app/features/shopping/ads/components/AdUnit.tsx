import { View } from 'react-native';

import { isAndroid } from '#/core/helpers/platform';
import { useAppStore } from '#/core/state/hooks';
import { listAdBySlot } from '../actions';
import { getWasSlotAskedFor } from '../selectors';
import type { AdSlotProps } from './AdCarousel';
import { AdEventContainer } from './AdEventContainer';
import { VisibilitySensor } from './VisibilitySensor';

interface Props extends AdSlotProps {
  /** The unit asks for its ads itself, once it comes into sight. */
  lazyLoading?: boolean | null;
}

export const AdUnit = ({ lazyLoading = false, ...slot }: Props) => {
  const store = useAppStore();
  const loadOnSight = (isVisible: boolean) => {
    if (!isVisible || !lazyLoading || getWasSlotAskedFor(store.getState(), slot.slotName)) return;
    store.dispatch(listAdBySlot(slot.slotName));
  };
  return (
    <VisibilitySensor onChange={loadOnSight}>
      {/* Android doesn't measure a view without a height. */}
      {isAndroid ? <View style={{ height: 1 }} /> : null}
      <AdEventContainer key={`AdEventsContainer${slot.slotName}`} {...slot} />
    </VisibilitySensor>
  );
};
