import { boolean, nullable, number, string, type } from 'superstruct';
import type { Infer } from 'superstruct';

const nullableText = nullable(string());

export const shipmentSchema = type({
  shipmentTrackingUuid: string(),
  consumerId: nullableText,
  providerId: nullableText,
  /** Null for a parcel that is tracked without an order. */
  orderId: nullableText,
  merchantId: nullableText,
  merchantName: nullableText,
  trackingNumber: string(),
  courier: string(),
  deliveryStatus: string(),
  estimatedArrival: nullableText,
  latitude: nullable(number()),
  longitude: nullable(number()),
  countryIsoCode: nullableText,
  isActive: boolean(),
});
export type Shipment = Infer<typeof shipmentSchema>;

export const shipmentPreferenceSchema = type({
  shipmentTrackingUuid: string(),
  isPushNotificationsEnabled: nullable(boolean()),
  isEmailNotificationsEnabled: nullable(boolean()),
});
export type ShipmentPreference = Infer<typeof shipmentPreferenceSchema>;

/** An order that already has a tracked shipment. */
export const orderSchema = type({
  orderId: string(),
  orderAmount: nullableText,
  merchantId: nullableText,
  merchantName: nullableText,
  merchantLogo: nullableText,
});

export const courierSchema = type({
  name: string(),
  slug: string(),
  phone: nullableText,
  url: nullableText,
});
export type Courier = Infer<typeof courierSchema>;

export const shipmentEventSchema = type({
  shipmentTrackingEventUuid: string(),
  shipmentTrackingEventTime: string(),
  deliveryStatus: string(),
  deliveryStatusDescription: nullableText,
  address: string(),
});
export type ShipmentEvent = Infer<typeof shipmentEventSchema>;

const exampleId = 'c35398ae-f933-488f-99ae-c67e02832290';

export const exampleShipmentSchema: Shipment = {
  shipmentTrackingUuid: exampleId,
  consumerId: 'validConsumerUuid',
  providerId: null,
  orderId: null,
  merchantId: null,
  merchantName: null,
  trackingNumber: '12345',
  courier: 'DHL',
  deliveryStatus: 'Delivered',
  estimatedArrival: '2020-04-01T00:00:00.000Z',
  latitude: 37.7749,
  longitude: -122.4194,
  countryIsoCode: null,
  isActive: true,
};

export const exampleShipmentPreferenceSchema: ShipmentPreference = {
  shipmentTrackingUuid: exampleId,
  isPushNotificationsEnabled: true,
  isEmailNotificationsEnabled: false,
};

export const exampleOrderSchema: Infer<typeof orderSchema> = {
  orderId: '12345',
  orderAmount: '123.45',
  merchantId: '12345',
  merchantName: 'Merchant Name',
  merchantLogo: 'https://images.example.com/logo.png',
};

export const exampleCourierSchema: Courier = {
  name: 'DHL',
  slug: 'dhl',
  phone: '5550100200',
  url: 'https://courier.example.com',
};
