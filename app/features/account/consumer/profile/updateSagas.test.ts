import { navigateUnchecked } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { VERIFY_CONSUMER_PROFILE_REQUEST } from '#/features/comingIn/idCheck/actions';
import { registerStep1 } from '#/features/comingIn/register/actions';
import { startApp } from '#/test/startApp';
import {
  updateConsumerAddress,
  VERIFY_CONSUMER_ADDRESS_FAILURE,
  verifyConsumerAddress,
} from '../actions';
import type { ConsumerAddress } from '../types';

const ADDRESS = 'PUT consumers/profile/address';
const HOME: ConsumerAddress = {
  line1: '7 Alder Way',
  suburb: 'Salem',
  state: 'OR',
  postcode: '97301',
};
const TERRITORY = { ...HOME, postcode: '00901' };

const open = (name: string) => NavigationService.dispatch(navigateUnchecked(name));

const corrected = (address: ConsumerAddress) =>
  registerStep1('Em', 'Right', '01/02/1991', '', undefined, true, address);

test('a new address closes its form and is in the record', async () => {
  const app = await startApp('jordan');
  open('updateAddress');
  await app.send(updateConsumerAddress(HOME));
  expect(app.navigator.stack()).toEqual(['tabRoot']);
  expect(app.getState().consumer.profile?.address).toMatchObject(HOME);
});

test('a late answer closes no other screen', async () => {
  const app = await startApp('jordan');
  open('profile');
  open('updateAddress');
  const release = app.backEnd.hold(ADDRESS);
  await app.send(updateConsumerAddress(HOME));
  NavigationService.goBack();
  release();
  await app.settle();
  expect(app.navigator.current()).toBe('profile');
});

test.each([
  ['address', updateConsumerAddress(TERRITORY)],
  ['profile', corrected(TERRITORY)],
])('a change of %s that is stopped on the phone leaves no loader', async (_name, request) => {
  const app = await startApp('jordan');
  await app.send(request);
  expect(app.backEnd.calls).toEqual([]);
  expect(app.getState().consumer.isPosting).toBe(false);
  expect(app.getState().address.errorKey).toBe('postcode');
});

test.each([
  ['97301', true],
  ['00000', false],
  ['00901', false],
])('an address with %s to verify leads on to the check: %s', async (postcode, isSaved) => {
  const app = await startApp('jordan');
  await app.send(verifyConsumerAddress({ ...HOME, postcode }));
  expect(Boolean(app.find(VERIFY_CONSUMER_PROFILE_REQUEST))).toBe(isSaved);
  expect(Boolean(app.find(VERIFY_CONSUMER_ADDRESS_FAILURE))).toBe(!isSaved);
});

test('corrected details are saved and checked again; the older British scan closes', async () => {
  const app = await startApp('emma', { flags: { 'uk-id-registration-redesign-v1': false } });
  open('idCheckBiometric');
  await app.send(corrected(HOME));
  expect(app.consumer).toMatchObject({ givenNames: 'Em', surname: 'Right', dob: '1991-02-01' });
  expect(app.getState().consumer.profile?.name?.surname).toBe('Right');
  expect(app.find(VERIFY_CONSUMER_PROFILE_REQUEST)).toMatchObject({ toHard: true });
  expect(app.navigator.stack()).not.toContain('idCheckBiometric');
});
