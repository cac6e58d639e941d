import { fireEvent, screen } from '@testing-library/react-native';
import { type ComponentType, useState } from 'react';
import { Keyboard } from 'react-native';

import type { ConsumerAddress } from '#/features/account/consumer/types';
import { startApp } from '#/test/startApp';
import { AddressForm } from './AddressForm';
import { AddressFormNew } from './AddressFormNew';
import { isAddressComplete } from './isAddressComplete';
import type { AddressFormProps } from './useAddressFields';

const PO_BOX = 'Sorry, we do not accept PO Box addresses.';

const Held = ({
  form: Form,
  forShipping,
}: {
  form: ComponentType<AddressFormProps>;
  forShipping?: boolean;
}) => {
  const [address, setAddress] = useState<ConsumerAddress>({});
  return <Form address={address} onAddressChange={setAddress} forShipping={forShipping} />;
};

test.each<[string, ConsumerAddress, boolean]>([
  ['aroha', { postcode: '101' }, false],
  ['aroha', { postcode: '1010', line1: 'PO Box 1' }, true],
  ['olivia', { postcode: '2000', line2: 'PO Box 1' }, false],
  ['olivia', { postcode: '2000', state: '' }, false],
  ['emma', { postcode: 'N1' }, true],
  ['camille', { postcode: '7501' }, false],
  ['jordan', { postcode: '973' }, true],
  ['jordan', { postcode: '00601' }, false],
])('%s may confirm %j: %s', async (consumer, fields, isComplete) => {
  const app = await startApp(consumer);
  const address = { line1: '9 Elm Street', suburb: 'Salem', state: 'OR', ...fields };
  expect(isAddressComplete(app.getState(), address)).toBe(isComplete);
});

test.each([
  ['aroha', ['Suburb', 'City', 'Postcode'], false, 4],
  ['emma', ['City', 'County', 'Postcode'], true, 8],
  ['jordan', ['City', 'State', 'Zip code'], true, 5],
  ['giulia', [], true, undefined],
])("%s's form on lines", async (consumer, labels, hasLine2, longestPostcode) => {
  const app = await startApp(consumer);
  await app.show(<Held form={AddressForm} />);
  for (const label of labels) {
    expect(screen.getByText(label, { includeHiddenElements: true })).toBeOnTheScreen();
  }
  expect(screen.queryByTestId('line2') !== null).toBe(hasLine2);
  expect(screen.getByTestId('postcode').props.maxLength).toBe(longestPostcode);
});

test.each([false, true])(
  'an Australian box is refused on leaving the line, unless for shipping (%s)',
  async forShipping => {
    const app = await startApp('olivia');
    await app.show(<Held form={AddressForm} forShipping={forShipping} />);
    fireEvent.changeText(screen.getByTestId('line1'), 'PO Box 1');
    fireEvent(screen.getByTestId('line1'), 'blur');
    await app.settle();
    expect(screen.queryByText(PO_BOX) === null).toBe(forShipping);
    fireEvent.changeText(screen.getByTestId('line1'), 'PO Box 12');
    expect(screen.queryByText(PO_BOX)).toBeNull();
  },
);

test('the boxed form tells of a box after a pause, and of a short ZIP on leaving it', async () => {
  const app = await startApp('jordan', { flags: { 'pobox-restriction': true } });
  await app.show(<Held form={AddressFormNew} />);
  fireEvent.changeText(screen.getByTestId('line2'), 'PO Box 1');
  expect(screen.queryByText(PO_BOX)).toBeNull();
  await app.pass(300);
  expect(screen.getByText(PO_BOX)).toBeOnTheScreen();
  fireEvent.changeText(screen.getByTestId('line2'), 'Flat 1');
  await app.pass(300);
  expect(screen.queryByText(PO_BOX)).toBeNull();

  const postcode = screen.getByTestId('postcode');
  fireEvent.changeText(postcode, '973');
  fireEvent(postcode, 'blur');
  expect(screen.getByText(/valid zip/i)).toBeOnTheScreen();

  // In browsers the last digit takes the focus away at once.
  jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => fireEvent(postcode, 'blur'));
  fireEvent.changeText(postcode, '97301');
  await app.settle();
  expect(screen.queryByText(/valid zip/i)).toBeNull();
});
