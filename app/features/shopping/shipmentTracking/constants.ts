export const SHIPMENT_TRACKING_INTRO_KEY = '@Lumora:shipmentTrackingShownIntro';

/** Of the messages about a parcel, as the back-end names them. */
export const SUBSCRIPTION_STATUSES = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;

export interface CourierOption {
  label: string;
  /** The courier's slug. */
  value: string;
}

/** Offered when the active couriers can't be fetched. */
export const COURIER_LIST: readonly CourierOption[] = [
  { label: 'FedEx', value: 'fedex' },
  { label: 'UPS', value: 'ups' },
  { label: 'USPS', value: 'usps' },
  { label: 'DHL', value: 'dhl' },
  { label: 'OnTrac', value: 'ontrac' },
  { label: 'Chronopost', value: 'chronopost' },
  { label: 'Canpar', value: 'canpar' },
];
