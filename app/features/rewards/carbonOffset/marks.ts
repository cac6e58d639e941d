// Both belong to the device, and outlast a sign-out.
export const HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET =
  '@Lumora:hasShownCarbonOffsetInfoBottomSheet';
/** "true" or "false". */
export const PENDING_PATCH_ORDER_POST = '@Lumora:pendingPatchOrderPost';
