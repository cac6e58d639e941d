import type { Ref } from 'react';

import { getIsLoyaltyPointsAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { getIsGuest } from '#/features/service/device/selectors';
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
