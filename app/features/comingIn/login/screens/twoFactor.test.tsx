import { act, fireEvent, screen } from '@testing-library/react-native';

import { setLocale } from '#/core/i18n/locale';
import {
  REQUEST_2FA_VERIFICATION_CHECK,
  REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
  UPDATE_2FA_EMAIL_AVAILABILITY,
} from '#/features/comingIn/auth/actions';
import { showScreen } from '#/test/showScreen';
import { TwoFactorAuthCheckContainer } from './TwoFactorAuthCheckContainer';
import { TwoFactorAuthPromptContainer } from './TwoFactorAuthPromptContainer';

beforeAll(() => setLocale('en-US'));

const signedOut = { type: 'auth/NO_STORED_CREDENTIAL' };

const SMS = 'SMS ***0132';
const both = { mobile: '***0132', email: 'jane.doe@mail.test' };

test.each([
  [both, true, [SMS, 'EMAIL jane.doe@mail.test']],
  [{ ...both, mobileLogin: true }, true, [SMS, 'EMAIL j***.doe@mail.test']],
  [{ ...both, mobile: null }, true, ['EMAIL jane.doe@mail.test']],
  [{ ...both, email: null }, true, [SMS]],
  [both, false, [SMS]],
])('%j with e-mail codes %s offers %j', (params, is2FAEmailAvailable, choices) => {
  showScreen(<TwoFactorAuthPromptContainer {...params} />, {
    before: [signedOut, { type: UPDATE_2FA_EMAIL_AVAILABILITY, is2FAEmailAvailable }],
  });
  expect(screen.getAllByText(/^(SMS|EMAIL) /).map(text => text.props.children[0])).toEqual(choices);
});

test('a refused code makes room for the next one', () => {
  const store = showScreen(<TwoFactorAuthCheckContainer email="jane@mail.test" sendBy="SMS" />, {
    before: [signedOut],
  });
  const enter = (code: string) => fireEvent.changeText(screen.getByTestId('verifyCode'), code);
  const refuse = () =>
    act(() => {
      store.dispatch({
        type: REQUEST_2FA_VERIFICATION_CHECK_FAILURE,
        error: { json: { errorCode: 'invalid_sms_code' } },
      });
    });

  enter('11111');
  expect(store.find(REQUEST_2FA_VERIFICATION_CHECK)).toBeUndefined();
  enter('111111');
  refuse();
  screen.getByText('Sorry! That code is incorrect. Please try again.');
  expect(screen.getByTestId('verifyCode').props.value).toBe('');
  enter('222222');
  expect(store.find(REQUEST_2FA_VERIFICATION_CHECK)).toMatchObject({ code: '222222' });
});
