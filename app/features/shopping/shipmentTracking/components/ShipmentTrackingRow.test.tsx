import { render, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import { exampleShipmentSchema } from '#/core/requests/kestro/calls/shipmentSchemas';
import { ShipmentTrackingRow } from './ShipmentTrackingRow';

beforeEach(() => setLocale('en-US'));

const parcel = {
  ...exampleShipmentSchema,
  merchantName: 'Kiln',
  deliveryStatus: 'Failed',
  estimatedArrival: new Date(2024, 3, 1, 12).toISOString(),
};

test.each([
  [{}, false, 'KilnFailed · Apr 1 est. delivery'],
  [{}, true, 'Kiln#12345 · Apr 1 est. delivery'],
  [{ deliveryStatus: 'Delivered' }, false, 'KilnDelivered'],
  [{ deliveryStatus: 'constructor', estimatedArrival: null }, false, 'KilnIn Transit'],
  [{ estimatedArrival: 'soon', merchantName: '' }, false, '#12345Failed'],
  [{ estimatedArrival: null, trackingNumber: '12345678901234' }, true, 'Kiln#12345678901234'],
  [{ estimatedArrival: null, trackingNumber: '123456789012345' }, true, 'Kiln#12345678901234...'],
])('%j, with its number: %s', (fields, hasTrackingNumber, words) => {
  render(
    <ShipmentTrackingRow
      hasTrackingNumber={hasTrackingNumber}
      shipment={{ ...parcel, ...fields }}
    />,
  );
  expect(screen.getByRole('button')).toHaveTextContent(words);
});

test.each([
  ['en-GB', 'Apr 1'],
  ['fr-FR', '1er avr.'],
  ['it-IT', '1 apr'],
  ['es-ES', '1 abr'],
])('in %s it arrives on %s', async (locale, day) => {
  await setLocale(locale);
  render(<ShipmentTrackingRow shipment={parcel} />);
  expect(screen.getByRole('button')).toHaveTextContent(`· ${day} `, { exact: false });
});
