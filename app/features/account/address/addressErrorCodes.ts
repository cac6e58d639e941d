/** The back-end's error codes that forms show at the address fields. */
export const addressErrorCodes = [
  'postcode_invalid',
  'address_state_invalid',
  'address_suburb_required',
  'address_po_box_not_allowed',
  'invalid_object',
];
