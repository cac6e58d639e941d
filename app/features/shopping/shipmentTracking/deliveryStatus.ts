import { t } from '#/core/i18n/I18n';

/** The back-end follows the parcel, and says one of these. */
export const DELIVERY_STATUSES = {
  /** The list's first filter. No shipment has it. */
  ALL: 'All',
  DELIVERED: 'Delivered',
  IN_TRANSIT: 'In Transit',
  OUT_FOR_DELIVERY: 'Out for Delivery',
  INFORMATION_RECEIVED: 'Info Received',
  PENDING: 'Pending',
  UNKNOWN: 'Unknown',
  EXCEPTION: 'Failed',
  EXPIRED: 'Expired',
} as const;

type DeliveryStatus = (typeof DELIVERY_STATUSES)[keyof typeof DELIVERY_STATUSES];

const DEFAULT_DELIVERY_STATUS = DELIVERY_STATUSES.IN_TRANSIT;

const DELIVERY_STATUS_TO_I18N_KEY: Record<DeliveryStatus, string> = {
  [DELIVERY_STATUSES.ALL]: 'shipmentTracking.deliveryStatus.all',
  [DELIVERY_STATUSES.DELIVERED]: 'shipmentTracking.deliveryStatus.delivered',
  [DELIVERY_STATUSES.IN_TRANSIT]: 'shipmentTracking.deliveryStatus.inTransit',
  [DELIVERY_STATUSES.OUT_FOR_DELIVERY]: 'shipmentTracking.deliveryStatus.outForDelivery',
  [DELIVERY_STATUSES.INFORMATION_RECEIVED]: 'shipmentTracking.deliveryStatus.informationReceived',
  [DELIVERY_STATUSES.PENDING]: 'shipmentTracking.deliveryStatus.pending',
  [DELIVERY_STATUSES.UNKNOWN]: 'shipmentTracking.deliveryStatus.unknown',
  [DELIVERY_STATUSES.EXCEPTION]: 'shipmentTracking.deliveryStatus.exception',
  [DELIVERY_STATUSES.EXPIRED]: 'shipmentTracking.deliveryStatus.expired',
};

export const mapDeliveryStatusToI18n = (status?: string | null) =>
  DELIVERY_STATUS_TO_I18N_KEY[
    Object.values(DELIVERY_STATUSES).find(known => known === status) ?? DEFAULT_DELIVERY_STATUS
  ];

export const fetchDeliveryStatusWithFallback = (status?: string | null) =>
  t(mapDeliveryStatusToI18n(status));
