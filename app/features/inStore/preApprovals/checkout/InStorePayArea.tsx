import { isIOS } from '#/core/helpers/platform';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getIsLumoraCardAddedToWallet } from '#/features/inStore/lumoraCard/selectors';
import { FineDots } from '../FineDots';
import { getCurrentPreApprovalSummary, getPreApprovalError } from '../selectors';
import { InStoreAddCardToPhone } from './InStoreAddCardToPhone';
import { InStorePayButton } from './InStorePayButton';
import { getPayTextKey } from './payButtonText';
import { TermsAndConditions } from './TermsAndConditions';

/** The pay button, with the terms that a press on it agrees to. */
export const InStorePayArea = ({ loading }: { loading: boolean }) => {
  const country = useAppSelector(getCountryCode);
  const hasSummary = useAppSelector(state => Boolean(getCurrentPreApprovalSummary(state)));
  const hasError = useAppSelector(state => Boolean(getPreApprovalError(state)));
  const isOnPhone = useAppSelector(getIsLumoraCardAddedToWallet);
  const payTextKey = useAppSelector(getPayTextKey);
  // The terms of the United States link to the summary's agreement.
  const hasTerms = country !== 'US' || hasSummary;
  const isReady = !loading && !hasError;

  return (
    <>
      <FineDots style={hasTerms && s.mb3} />
      {isReady && hasTerms ? <TermsAndConditions payButtonTextSelector={payTextKey} /> : null}
      <InStorePayButton
        loading={loading}
        disabled={hasError}
        payButtonTextSelector={payTextKey}
        style={s.mt3}
      />
      {isReady && isIOS && !isOnPhone ? <InStoreAddCardToPhone /> : null}
    </>
  );
};
