import { answerEveryCall } from '#/test/hosts';
import {
  failTokenListeners,
  getCountryCode,
  getCurrentAccessToken,
  getCurrentToken,
  pushTokenRefershListner,
  setAuthToken,
  setCountryCode,
} from './context';
import { buildPortalApiUrl, buildRindaleUrl, buildRindaleUrl2 } from './servers';

const token = { accessToken: 'new', expiresInSeconds: 60, expiryDate: new Date() };

test('a new token answers everyone who waits for one, once', () => {
  const heard: string[] = [];
  pushTokenRefershListner(text => heard.push(`first ${text}`));
  pushTokenRefershListner(text => {
    heard.push(`second ${text}`);
    pushTokenRefershListner(later => heard.push(`third ${later}`));
  });

  setAuthToken(token);
  expect(heard).toEqual(['first new', 'second new']);
  setAuthToken(null);
  expect(heard).toEqual(['first new', 'second new', 'third ']);
  expect([getCurrentToken(), getCurrentAccessToken()]).toEqual([null, '']);
});

test('a failed renewal ends the wait of those who want to know', () => {
  const onToken = jest.fn();
  const onFailure = jest.fn();
  pushTokenRefershListner(onToken);
  pushTokenRefershListner(onToken, onFailure);

  failTokenListeners('lost');
  expect(onFailure).toHaveBeenCalledWith('lost');
  setAuthToken(token);
  expect(onToken).toHaveBeenCalledTimes(1);
});

test('without a country the default region tells it', () => {
  answerEveryCall();
  expect(getCountryCode()).toBe('AU');
  setCountryCode('NZ');
  expect(getCountryCode()).toBe('NZ');
});

test('addresses follow the region, or the default one', () => {
  answerEveryCall();
  expect(buildRindaleUrl('//logout')).toBe('https://core.au.test/v1//logout');
  expect(buildRindaleUrl('/logout', 'EUROPE')).toBe('https://core.eu.test/v1/logout');
  expect(buildRindaleUrl2('login/basic', 'EUROPE')).toBe('https://core.eu.test/v2/login/basic');
  expect(buildPortalApiUrl('x', 'EU')).toBe(buildPortalApiUrl('x', 'EUROPE'));
});
