/*
 * Asks for confirmation before an agreement is cancelled. The button doesn't dispatch directly: it
 * has the sheet close and hands it the cancel request to carry out. The outcome isn't handled here
 * but reaches the store through the saga and the reducer.
 */
import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import {
  LMBottomSheet,
  type LMBottomSheetHandle,
} from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { cancelBillingAgreement } from '../actions';
import { getIsPosting } from '../selectors';
import type { BillingAgreementId } from '../types';

interface Props extends Pick<ScreenProps, 'navigation'> {
  agreementId: BillingAgreementId;
}

export const CancelRecurringPaymentBottomSheet = ({ agreementId, navigation }: Props) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  // Also true while the payment method of the same agreement is being changed, since both posts
  // share the flag; the button is locked then too.
  const isPosting = useAppSelector(getIsPosting(agreementId));
  const sheet = useRef<LMBottomSheetHandle>(null);

  // Without a mounted sheet the optional call does nothing, and no cancellation is sent.
  const handleCancelBillingAgreement = () =>
    sheet.current?.closeBottomSheetAndDo(() => dispatch(cancelBillingAgreement(agreementId)));

  return (
    <LMBottomSheet ref={sheet} navigation={navigation} hidePill showCloseButton>
      <LMText
        I18nId="orders.recurringPaymentsDetails.cancelBottomSheet.header"
        accessibilityRole="header"
        style={[s.f4, s.b, s.mb4]}
      />
      <LMButton
        semiRounded
        I18nId="orders.recurringPaymentsDetails.cancelBottomSheet.cta"
        loading={isPosting}
        disabled={isPosting}
        onPress={handleCancelBillingAgreement}
        style={{ marginBottom: bottom }}
      />
    </LMBottomSheet>
  );
};
