import { getIsOrderDetailRedesignEnabled } from '../../featureFlags/selectors';
import {
  animatedSheet,
  cardWithHeader,
  sheet,
  timedSheet,
  untitledCard,
} from '../../navigation/presets';
import { byFlag, unbuilt } from '../../navigation/route';

export const orderDetailRoutes = {
  orderMain: byFlag(getIsOrderDetailRedesignEnabled, {
    on: unbuilt(untitledCard),
    off: unbuilt(untitledCard),
  }),
  orderPpaWebview: unbuilt(props => ({ ...cardWithHeader(props), headerShown: false })),
  orderOptionsBottomSheetNew: unbuilt(animatedSheet),
  orderOptionsBottomSheetNewV2: unbuilt(animatedSheet),
  PCLPaymentScheduleDetails: unbuilt(timedSheet),
  PBIPaymentScheduleDetails: unbuilt(timedSheet),
  selvoOrderBottomSheet: unbuilt(sheet),
  pushedOrderBottomSheet: unbuilt(sheet),
  orderAmountPendingBottomSheet: unbuilt(animatedSheet),
};
