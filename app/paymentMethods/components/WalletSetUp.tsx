import { LearnApplePayLink } from '../../applePay/components/LearnApplePayLink';
import { WalletSetUpButton } from '../../applePay/components/WalletSetUpButton';
import { getIsApplePayStandardPossibleButNotUsable } from '../../applePay/selectors';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

/** Shown while the phone's wallet holds no card. */
export const WalletSetUp = () =>
  useAppSelector(getIsApplePayStandardPossibleButNotUsable) ? (
    <>
      <WalletSetUpButton />
      <LearnApplePayLink style={s.tc} />
    </>
  ) : null;
