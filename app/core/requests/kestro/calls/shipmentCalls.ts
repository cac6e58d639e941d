import { array, boolean, nullable, string, type } from 'superstruct';

import { createCall, createScenario } from '../call';
import type { RecordSchema } from '../call';
import {
  NotFoundErrorScenario,
  ServerErrorScenario,
  UnauthorizedErrorScenario,
} from './sharedScenarios';
import {
  courierSchema,
  exampleCourierSchema,
  exampleOrderSchema,
  exampleShipmentPreferenceSchema,
  exampleShipmentSchema,
  orderSchema,
  shipmentEventSchema,
  shipmentPreferenceSchema,
  shipmentSchema,
} from './shipmentSchemas';

const SHIPMENTS = 'shipment-tracking/shipments';
const { shipmentTrackingUuid } = exampleShipmentSchema;

const envelope = { message: string(), success: boolean() };
const shipmentParam = type({ shipmentTrackingUuid: string() });

const success = <Body>(
  schema: RecordSchema<Body>,
  message: string,
  fields?: object,
  status = 200,
) =>
  createScenario({
    name: 'Success Response',
    primary: true,
    schema,
    response: { status, body: { message, success: true, ...fields } },
  });

const errors = [UnauthorizedErrorScenario, ServerErrorScenario];
const lookUpErrors = [...errors, NotFoundErrorScenario];

export const detectCourier = createCall({
  name: 'Shipment Tracking: Detect Courier',
  method: 'GET',
  url: 'shipment-tracking/couriers/detect/:trackingNumber',
  urlParamSchema: type({ trackingNumber: string() }),
  scenarios: [
    success(
      type({ ...envelope, payload: type({ suggestedCourier: courierSchema }) }),
      'Couriers retrieved successfully',
      { payload: { suggestedCourier: exampleCourierSchema } },
    ),
    ...errors,
  ],
});

export const getActiveCouriers = createCall({
  name: 'Shipment Tracking: Get Active Couriers',
  method: 'GET',
  url: 'shipment-tracking/couriers',
  scenarios: [
    success(
      type({ ...envelope, payload: type({ couriers: array(courierSchema) }) }),
      'Couriers retrieved successfully',
      { payload: { couriers: [exampleCourierSchema] } },
    ),
    ...errors,
  ],
});

export const createShipment = createCall({
  name: 'Shipment Tracking: Create',
  method: 'POST',
  url: SHIPMENTS,
  requestSchema: type({
    courier: string(),
    trackingNumber: string(),
    merchantName: nullable(string()),
    orderId: nullable(string()),
  }),
  scenarios: [
    success(
      type({ ...envelope, shipmentTrackingUuid: nullable(string()) }),
      'Shipment created successfully',
      { shipmentTrackingUuid },
      201,
    ),
    ...errors,
  ],
});

export const deleteShipment = createCall({
  name: 'Shipment Tracking: Delete',
  method: 'DELETE',
  url: `${SHIPMENTS}/:shipmentTrackingUuid`,
  urlParamSchema: shipmentParam,
  requestSchema: type({}),
  scenarios: [success(type(envelope), 'Shipment deleted successfully'), ...errors],
});

const oneShipment = success(
  type({ ...envelope, payload: nullable(shipmentSchema) }),
  'Shipment retrieved successfully',
  { payload: exampleShipmentSchema },
);

export const getShipmentByLMOrderId = createCall({
  name: 'Shipment Tracking: Get By Order ID',
  method: 'GET',
  url: `${SHIPMENTS}/orders/:orderId`,
  urlParamSchema: type({ orderId: string() }),
  scenarios: [oneShipment, ...lookUpErrors],
});

export const getShipmentByTrackingId = createCall({
  name: 'Shipment Tracking: Get By Unique ID',
  method: 'GET',
  url: `${SHIPMENTS}/:shipmentTrackingUuid`,
  urlParamSchema: shipmentParam,
  scenarios: [oneShipment, ...lookUpErrors],
});

const exampleEvent = (id: string, deliveryStatus: string, deliveryStatusDescription: string) => ({
  shipmentTrackingEventUuid: id,
  shipmentTrackingEventTime: '2020-04-01T00:00:00.000Z',
  deliveryStatus,
  deliveryStatusDescription,
  address: 'San Francisco, CA, 94103, United States',
});

export const getShipmentTrackingEvents = createCall({
  name: 'Shipment Tracking: Get Shipment Events',
  method: 'GET',
  url: `${SHIPMENTS}/:shipmentTrackingUuid/events`,
  urlParamSchema: shipmentParam,
  scenarios: [
    success(
      type({ ...envelope, payload: nullable(type({ events: array(shipmentEventSchema) })) }),
      'Shipment events retrieved successfully',
      {
        payload: {
          events: [
            exampleEvent('7c0d9f52-1', 'Delivered', 'Parcel at destination'),
            exampleEvent('7c0d9f52-2', 'In Transit', 'Parcel in transit to destination'),
          ],
        },
      },
    ),
    ...lookUpErrors,
  ],
});

export const getShipmentPreferenceByTrackingId = createCall({
  name: 'Shipment Tracking: Get Preference By Unique ID',
  method: 'GET',
  url: `${SHIPMENTS}/:shipmentTrackingUuid/preferences`,
  urlParamSchema: shipmentParam,
  scenarios: [
    success(
      type({ ...envelope, payload: nullable(shipmentPreferenceSchema) }),
      'Shipment preference retrieved successfully',
      { payload: exampleShipmentPreferenceSchema },
    ),
    ...lookUpErrors,
  ],
});

export const getShipments = createCall({
  name: 'Shipment Tracking: Get All By Consumer ID',
  method: 'GET',
  url: SHIPMENTS,
  scenarios: [
    success(
      type({ ...envelope, payload: nullable(type({ shipments: array(shipmentSchema) })) }),
      'Shipments retrieved successfully',
      { payload: { shipments: [exampleShipmentSchema] } },
    ),
    ...lookUpErrors,
  ],
});

export const getTrackedOrders = createCall({
  name: 'Shipment Tracking: Get Tracked Orders',
  method: 'GET',
  url: `${SHIPMENTS}/orders`,
  scenarios: [
    success(
      type({ ...envelope, payload: nullable(array(orderSchema)) }),
      'Tracked orders retrieved successfully',
      { payload: [exampleOrderSchema] },
    ),
    ...lookUpErrors,
  ],
});

export const updateShipmentPreferences = createCall({
  name: 'Shipment Tracking: Update Shipment Preferences',
  method: 'PUT',
  url: `${SHIPMENTS}/:shipmentTrackingUuid/preferences`,
  urlParamSchema: shipmentParam,
  requestSchema: type({
    isEmailNotificationsEnabled: boolean(),
    isPushNotificationsEnabled: boolean(),
  }),
  scenarios: [
    success(
      type({
        ...envelope,
        payload: type({
          shipmentTrackingUuid: nullable(string()),
          isEmailNotificationsEnabled: nullable(boolean()),
          isPushNotificationsEnabled: nullable(boolean()),
        }),
      }),
      `Shipment (${shipmentTrackingUuid}) preferences updated`,
      {
        payload: {
          shipmentTrackingUuid,
          isEmailNotificationsEnabled: true,
          isPushNotificationsEnabled: true,
        },
      },
    ),
    ...errors,
  ],
});
