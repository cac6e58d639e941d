import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import type { LoyaltyOffer } from '../types';
import { LoyaltyEarnPointsToUnlock } from './LoyaltyEarnPointsToUnlock';
import { OfferButton } from './OfferButton';
import { BUTTONS, type ButtonOrBox } from './offerButtonRules';

interface Props {
  buttons: readonly ButtonOrBox[];
  offer: LoyaltyOffer;
  isBusy: boolean;
  actions: Record<'claim' | 'join' | 'useOffer', () => void>;
}

export const OfferSheetButtons = ({ buttons, offer, isBusy, actions }: Props) => {
  const { merchantName } = offer;
  return buttons.map(name => {
    if (name === 'pointsToUnlock') {
      return <LoyaltyEarnPointsToUnlock key={name} offer={offer} style={s.mt3} />;
    }
    const { press, type, I18nId, hasSpinner = false, isDisabled = false } = BUTTONS[name];
    return (
      <OfferButton
        key={press}
        type={type}
        label={t(I18nId, { merchantName, store: merchantName })}
        isBusy={isBusy && hasSpinner}
        disabled={isDisabled || (isBusy && press === 'join')}
        onPress={actions[press]}
      />
    );
  });
};
