import { action } from '#/core/state/actions';
import { registerSuccess, RESET_STEP, SUBSCRIPTION_FAILURE, subscriptionNew } from './actions';
import { initialState, register } from './reducer';

const submitted = {
  ...initialState,
  givenNames: 'Ximena',
  otherGivenNames: 'Ana',
  surname: 'Soler',
  dob: new Date('1990-04-12T12:00'),
  nationalId: '12345678Z',
  isSubscribed: true,
};

test.each([
  ['leaving the profile step', action(RESET_STEP)],
  ['a new account', registerSuccess('id', 'other@mail.test', '655500002')],
])('%s leaves no person and no opt-in for the next form', (_, ending) => {
  expect(register(submitted, ending)).toEqual(register(initialState, ending));
});

test.each([true, false])('a marketing choice (%s) that fails to be sent ticks no box', isTicked => {
  const asked = register(initialState, subscriptionNew('', '', '', '', isTicked));
  const failed = register(asked, action(SUBSCRIPTION_FAILURE, { error: new Error('Lost') }));
  expect(failed.isSubscribed).toBe(false);
});
