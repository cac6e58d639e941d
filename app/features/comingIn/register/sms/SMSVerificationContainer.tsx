import { useState } from 'react';
import { View } from 'react-native';

import { useViewEvent } from '#/core/analytics/useViewEvent';
import { DIALLING_CODES } from '#/core/constants/diallingCodes';
import { VERIFICATION_CODE_LENGTH } from '#/core/constants/limits';
import { clearError } from '#/core/errors/actions';
import { numeric } from '#/core/helpers/validators/numeric';
import { t } from '#/core/i18n/I18n';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMPinCodeEntries } from '#/core/sharedComponents/codes/LMPinCodeEntries';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { formatMobileNumber } from '#/features/account/profile/formatMobileNumber';
import { getRegoState } from '../selectors';
import { useSmsActions } from './useSmsActions';

/** The SMS step of the redesigned flow. */
export const SMSVerificationContainer = () => {
  const dispatch = useAppDispatch();
  const { errorMessage, isPosting, mobile } = useAppSelector(getRegoState);
  const country = useAppSelector(getCountryCode);
  const { check, resend } = useSmsActions();
  const [code, setCode] = useState('');
  const [isAllDigits, setIsAllDigits] = useState(true);
  const [wasResent, setWasResent] = useState(false);
  useViewEvent('Viewed Mobile Verification');

  const changeCode = (text: string) => {
    if (errorMessage) dispatch(clearError());
    setCode(text);
    setIsAllDigits(numeric.test(text));
    if (text.length === VERIFICATION_CODE_LENGTH && numeric.test(text)) check(text);
  };
  const askAgain = () => {
    resend();
    dispatch(clearError());
    setCode('');
    setIsAllDigits(true);
    setWasResent(true);
  };

  if (isPosting) {
    return (
      <View style={[s.flx_g1, s.aic, s.jcc]}>
        <LMActivityIndicator />
      </View>
    );
  }
  const error = isAllDigits ? errorMessage : t('register.verifyContainer.invalidNumber');
  // Some countries write no zero behind the dialling code, but at home everybody types it.
  const mobileNumber =
    formatMobileNumber(mobile, country) || formatMobileNumber(mobile?.replace(/^0+/, ''), country);
  return (
    <View>
      <LMText
        I18nId="register.verifyContainer.enterCode"
        interpolationValues={{ countryCode: DIALLING_CODES[country], mobileNumber }}
        style={[s.f5, s.mb4]}
      />
      <LMPinCodeEntries
        codeLength={VERIFICATION_CODE_LENGTH}
        value={code}
        onTextChange={changeCode}
        accessibilityLabel={t('register.verifyContainer.codeInputPlaceholder')}
        testID="smsCode"
        autoComplete="one-time-code"
        autoFocus={!wasResent}
        cellWidth={56}
        isCodeValid={!error}
        errorMessage={error ?? undefined}
        cellStyleError={s.b__accessory5}
      />
      <View style={[s.flx_row, s.mt4]}>
        <LMBlueLink
          I18nId="register.verifyContainer.resendSMS"
          testID="resendSms"
          onPress={askAgain}
        />
      </View>
    </View>
  );
};
