// All belong to the device, and outlast a sign-out.
export const HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET =
  '@Lumora:hasShownCarbonOffsetInfoBottomSheet';
/** "true" or "false". */
export const PENDING_PATCH_ORDER_POST = '@Lumora:pendingPatchOrderPost';
/** The id of the consumer who left for the partner's checkout. */
export const PATCH_ORDER_PAYER = '@Lumora:patchOrderPayer';
