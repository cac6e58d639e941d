import { Keyboard } from 'react-native';

import { clearError } from '#/core/errors/actions';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { AddressForm } from '#/features/account/address/form/AddressForm';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import { OlderProfileFields } from '../../resubmit/OlderProfileFields';
import { useHomeAddress } from '../../resubmit/useHomeAddress';
import { useProfileDetails } from '../../resubmit/useProfileDetails';
import { getIsPosting } from '../../selectors';
import { AuPage, ContinueButton } from '../views/AuPage';
import { OlderSkipLink } from '../views/OlderSkipLink';

/** While the profile's check keeps breaking down, no other view follows: so it can be skipped too. */
export const OlderEditView = ({ onClose }: { onClose: () => void }) => {
  const dispatch = useAppDispatch();
  const form = useProfileDetails();
  const [address, setAddress] = useHomeAddress();
  const updateError = useAppSelector(getErrorMessage);

  const onDateChange = (date: string) => {
    form.dateInput.onChange(date);
    if (form.errorKey === 'no_dob' || form.errorKey === 'invalid_date') dispatch(clearError());
  };
  const onEditDetails = () => {
    Keyboard.dismiss();
    dispatch(clearError());
    form.submit(address);
  };

  return (
    <AuPage
      titleId="idCheck.auCreditHeader.edit"
      textId="idCheck.auCreditHeader.editHint"
      isLoading={useAppSelector(getIsPosting)}
      corner={<OlderSkipLink onSkip={onClose} />}
      foot={<ContinueButton onPress={onEditDetails} />}
    >
      <OlderProfileFields
        form={{ ...form, dateInput: { ...form.dateInput, onChange: onDateChange } }}
      />
      <AddressForm
        address={address}
        onAddressChange={setAddress}
        onSubmit={onEditDetails}
        isScreenFocused={() => false}
      />
      {updateError ? <LMErrorText style={s.mt3}>{updateError}</LMErrorText> : null}
    </AuPage>
  );
};
