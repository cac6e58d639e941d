import { readMark } from '#/core/helpers/marks';

// All belong to the device, and outlast a sign-out.
export const HAS_SHOWN_CARBON_OFFSET_INFO_BOTTOM_SHEET =
  '@Lumora:hasShownCarbonOffsetInfoBottomSheet';
/** "true" or "false". */
export const PENDING_PATCH_ORDER_POST = '@Lumora:pendingPatchOrderPost';
/** The id of the consumer who left for the partner's checkout. */
export const PATCH_ORDER_PAYER = '@Lumora:patchOrderPayer';

/** Whether this consumer's checkout is unreported. A report counts for who is signed in, and ends the mark for all. */
export const hasLeftCheckout = async (consumerId: string | null) => {
  if ((await readMark(PENDING_PATCH_ORDER_POST)) !== 'true') return false;
  const payer = await readMark(PATCH_ORDER_PAYER);
  return !payer || payer === consumerId;
};
