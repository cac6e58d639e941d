import {
  animatedSheet,
  cardWithHeader,
  fadeModal,
  noGesture,
  profileCard,
  whiteCard,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

const loadAddCard = () => import('./screens/AddCardContainer').then(file => file.AddCardContainer);

export const cardsRoutes = {
  addCard: mainRoute(profileCard, loadAddCard),
  lumoraCardAddNewCard: mainRoute(cardWithHeader, loadAddCard),
  addCard3DSWebView: closedToLinks(
    mainRoute({ ...animatedSheet, ...noGesture }, () =>
      import('./screens/AddCard3DSWebViewContainer').then(file => file.AddCard3DSWebViewContainer),
    ),
  ),
  cardScan: closedToLinks(
    mainRoute(cardWithHeader, () =>
      import('./screens/CardScanScreen').then(file => file.CardScanScreen),
    ),
  ),
  cardScanResult: closedToLinks(
    mainRoute({ ...fadeModal, presentation: 'card', cardStyle: whiteCard }, () =>
      import('./screens/CardScanResultScreen').then(file => file.CardScanResultScreen),
    ),
  ),
};
