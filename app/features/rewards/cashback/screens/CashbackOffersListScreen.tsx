import { sizes } from '#/core/styles/tachyons';
import { CashbackOffersList } from '../components/CashbackOffersList';

/** The route's header reads `backTitle`. */
export const CashbackOffersListScreen = (_props: { backTitle?: string }) => (
  <CashbackOffersList context="in-store" headerFontSize={sizes.f3} />
);
