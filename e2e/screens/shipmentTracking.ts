import { seededShipmentId } from '#/backend/state/orders/shipments';
import type { Phone } from '../support/phone';
import { openRoute } from '../support/routes';
import type { Screen } from '../support/screenTable';

const openForm = async (phone: Phone) => {
  await openRoute(phone, 'shipmentTrackingFormScreen');
  await phone.page.getByRole('radio', { name: 'Yes' }).click();
};

export const screens: Screen[] = [
  {
    route: 'shipmentTrackingScreen',
    consumer: 'jordan',
    see: /^Starting today/,
    under: ['Glow Counter', 'Out for Delivery'],
  },
  {
    route: 'shipmentTrackingDetailScreen',
    consumer: 'jordan',
    params: { shipmentTrackingUuid: seededShipmentId({ number: 3 }, 'outForDelivery') },
    // The introduction lies over it only where it wasn't seen in the list.
    see: [],
    under: ['#TW77301958', /Sacramento/, 'Show more'],
  },
  { route: 'shipmentTrackingFormScreen', consumer: 'jordan', via: openForm, see: 'Hollow Pine' },
];
