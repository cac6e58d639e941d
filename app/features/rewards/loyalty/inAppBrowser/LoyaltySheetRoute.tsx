import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { LoyaltyInAppBrowserBottomSheetV2 } from './LoyaltyInAppBrowserBottomSheetV2';

/** The browser's sheet on its own. A link gives the id as a text. */
export const LoyaltySheetRoute = ({ shopId }: { shopId?: number | string }) => {
  const { handleClose } = useSheetRoute(undefined);
  return (
    <LoyaltyInAppBrowserBottomSheetV2
      startsOpen
      shopId={Number(shopId) || 0}
      onClose={handleClose}
    />
  );
};
