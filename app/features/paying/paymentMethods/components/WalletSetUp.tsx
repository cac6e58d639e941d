import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LearnApplePayLink } from '#/features/paying/applePay/components/LearnApplePayLink';
import { WalletSetUpButton } from '#/features/paying/applePay/components/WalletSetUpButton';
import { getIsApplePayStandardPossibleButNotUsable } from '#/features/paying/applePay/selectors';

/** Shown while the phone's wallet holds no card. */
export const WalletSetUp = () =>
  useAppSelector(getIsApplePayStandardPossibleButNotUsable) ? (
    <>
      <WalletSetUpButton />
      <LearnApplePayLink style={s.tc} />
    </>
  ) : null;
