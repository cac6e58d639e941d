import type { Ref } from 'react';

import { getIsGuest } from '../../device/selectors';
import { getIsLoyaltyPointsAppBrowserEnabled } from '../../featureFlags/selectors';
import { useAppSelector } from '../../state/hooks';
import {
  GuestInAppBrowserBottomSheetV2,
  type GuestSheetHandle,
} from './GuestInAppBrowserBottomSheetV2';
import { LoyaltyInAppBrowserBottomSheetV2 } from './LoyaltyInAppBrowserBottomSheetV2';
import { LoyaltyInAppBrowserOfferBottomSheet } from './LoyaltyInAppBrowserOfferBottomSheet';

interface Props {
  shopId: number;
  ref?: Ref<GuestSheetHandle>;
}

/** What the left button of the browser's bar opens. */
export const StoreLoyaltySheet = ({ shopId, ref }: Props) => {
  const isNewer = useAppSelector(getIsLoyaltyPointsAppBrowserEnabled);
  if (useAppSelector(getIsGuest)) return <GuestInAppBrowserBottomSheetV2 ref={ref} />;
  const Sheet = isNewer ? LoyaltyInAppBrowserBottomSheetV2 : LoyaltyInAppBrowserOfferBottomSheet;
  return <Sheet ref={ref} shopId={shopId} />;
};
