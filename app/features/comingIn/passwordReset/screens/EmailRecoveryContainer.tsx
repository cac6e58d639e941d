import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { MAX_FIRST_SIX_LENGTH, MAX_MOBILE_LENGTH } from '#/core/constants/limits';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMNextButton } from '#/core/sharedComponents/buttons/LMNextButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode, getRegion } from '#/features/account/consumer/selectors';
import { requestEmailRecoveryChallengeCheck, requestPasswordReset } from '../actions';
import { getChallengeAnswers } from '../getChallengeAnswers';
import { getPasswordReset } from '../selectors';

interface Props {
  email: string;
  resetToken: string;
}

const HINT_LENGTH = 5;

/** Asks what only the owner of the account knows. */
export const EmailRecoveryContainer = ({ email, resetToken }: Props) => {
  const dispatch = useAppDispatch();
  const slice = useAppSelector(getPasswordReset);
  const { showMobilePrompt, showDobPrompt, showCreditCardPrompt, errorMessage } = slice;
  const region = useAppSelector(getRegion);
  const countryCode = useAppSelector(getCountryCode);
  const [mobile, setMobile] = useState('');
  const [dob, setDob] = useState('');
  const [cc, setCc] = useState('');

  const isLoading = slice.isPosting || slice.isFetching;
  const dateField = useRef<{ focus: () => void }>(null);
  const isDateFirst = Boolean(showDobPrompt && !showMobilePrompt && !isLoading);
  useEffect(() => {
    if (isDateFirst) dateField.current?.focus();
  }, [isDateFirst]);

  const answer = () =>
    dispatch(
      requestEmailRecoveryChallengeCheck({
        email,
        code: resetToken,
        twoFactorChallenges: getChallengeAnswers({ mobile, dob, cc }),
        countryCode,
        region,
      }),
    );
  const sendSms = () =>
    dispatch(requestPasswordReset({ sendBy: 'SMS', resetEmail: email, clearResetToken: true }));

  return (
    <LMLoadingContainer
      scroll
      isLoading={isLoading}
      header={t('passwordReset.emailRecovery.header')}
      subheader={t('passwordReset.emailRecovery.subheader')}
      style={pageMargins}
    >
      {showMobilePrompt ? (
        <LMValidatedInput
          autoFocus
          value={mobile}
          onChangeText={setMobile}
          placeholder={t('passwordReset.emailRecovery.mobilePlaceholder', {
            mobileHint: slice.mobile?.slice(-HINT_LENGTH) ?? '',
          })}
          testID="mobile"
          keyboardType="numeric"
          // With their zero, British numbers and some of New Zealand's have eleven digits.
          maxLength={['GB', 'NZ'].includes(countryCode) ? MAX_MOBILE_LENGTH + 1 : MAX_MOBILE_LENGTH}
          returnKeyType="go"
        />
      ) : null}
      {showDobPrompt ? (
        <View style={s.mt4}>
          <LMValidatedDateInput
            ref={dateField}
            value={dob}
            onChange={setDob}
            isMonthFirst={region === 'NORTH_AMERICA'}
            accessibilityLabel={t('register.nameContainer.DOB')}
            testID="dob"
          />
        </View>
      ) : null}
      {showCreditCardPrompt ? (
        <LMValidatedInput
          autoFocus={!showMobilePrompt && !showDobPrompt}
          value={cc}
          onChangeText={setCc}
          placeholder={t('passwordReset.emailRecovery.cardNumberPlaceholder', {
            ccHint: slice.ccHint,
          })}
          testID="cardNumber"
          autoCorrect={false}
          keyboardType="numeric"
          maxLength={MAX_FIRST_SIX_LENGTH}
        />
      ) : null}
      <View style={[s.flx_row, s.aic, s.jcsb, s.mt4]}>
        <View style={[s.flx_i, s.mr3]}>
          <LMBlueLink I18nId="passwordReset.emailRecovery.resetPasswordSms" onPress={sendSms} />
        </View>
        <LMNextButton
          accessibilityLabel={t('passwordReset.emailRecovery.header')}
          testID="emailRecoveryButton"
          isLoading={slice.isFetching}
          onPress={answer}
        />
      </View>
      {errorMessage ? <LMErrorText style={s.mt3}>{errorMessage}</LMErrorText> : null}
    </LMLoadingContainer>
  );
};
