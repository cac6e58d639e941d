import { useState } from 'react';
import { Keyboard } from 'react-native';

import { DIALLING_CODES } from '#/core/constants/diallingCodes';
import type { CountryCode } from '#/core/constants/regions';
import { isValidPhoneNumber } from '#/core/helpers/validators/isValidPhoneNumber';
import { t } from '#/core/i18n/I18n';
import { LMMobileInputGroup } from '#/core/sharedComponents/inputs/LMMobileInputGroup';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { startUpdateConsumerMobile } from '#/features/account/consumer/actions';
import { getCountryCode, getMobileNumber } from '#/features/account/consumer/selectors';
import { formatMobileNumber } from '../formatMobileNumber';
import { ContactFormPage } from './ContactFormPage';
import { useContactForm } from './useContactForm';

const digitsOf = (text: string) => text.replace(/\D/g, '');

const getNumberWithoutCountryCode = (stored: string, country: CountryCode) =>
  formatMobileNumber(stored.slice(digitsOf(DIALLING_CODES[country]).length), country);

/** Some countries write no number with a zero before it: kept, it would be sent unseen. */
const getNationalNumber = (text: string, country: CountryCode) =>
  formatMobileNumber(text, country) ? digitsOf(text) : digitsOf(text).replace(/^0+/, '');

/** Whether it was changed before its end. A number that replaces it has no bracket or no-break space. */
const isMendedInside = (shown: string, text: string) =>
  /[[\u00a0]/.test(text) && !text.startsWith(shown) && !shown.startsWith(text);

const keepCountry = () => {};

export const UpdateMobileContainer = () => {
  const dispatch = useAppDispatch();
  const country = useAppSelector(getCountryCode);
  const current = useAppSelector(getMobileNumber) ?? '';
  const form = useContactForm({
    current,
    validate: isValidPhoneNumber,
    start: 'consumer/START_UPDATE_MOBILE',
  });
  const [displayNumber, setDisplayNumber] = useState(getNumberWithoutCountryCode(current, country));

  const change = (text: string) => {
    // A pasted number may bring the dialling code, which stands before the field.
    const mobileNumber = getNationalNumber(text.replace(DIALLING_CODES[country], ''), country);
    form.change(mobileNumber);
    // Other groups would move the cursor, and the next digit would land elsewhere.
    setDisplayNumber(shown =>
      digitsOf(text) === mobileNumber && isMendedInside(shown, text)
        ? text
        : formatMobileNumber(mobileNumber, country),
    );
  };
  const clear = () => {
    form.clear();
    setDisplayNumber('');
  };
  // What is shown is sent: until the first edit the form holds the number with its dialling code.
  const onSubmitPressed = () => {
    if (!displayNumber) return;
    Keyboard.dismiss();
    dispatch(startUpdateConsumerMobile(digitsOf(displayNumber)));
  };
  return (
    <ContactFormPage
      header={t('consumer.deliveryAddress.updateMobile.headerV2')}
      form={form}
      onSubmit={onSubmitPressed}
    >
      <LMMobileInputGroup
        countryCode={country}
        enabledCountryCodes={[country]}
        onCountryCodeChange={keepCountry}
        value={displayNumber}
        onChangeText={change}
        clearInput={clear}
        frontendValidation={() => setDisplayNumber(shown => formatMobileNumber(shown, country))}
        error={form.error}
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={onSubmitPressed}
        wrapperStyle={s.mt4}
        testID="newMobile"
      />
    </ContactFormPage>
  );
};
