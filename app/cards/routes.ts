import {
  alwaysAnimatedSheet,
  fadeModal,
  modal,
  profileCard,
  transparentCard,
  withHeader,
} from '../navigation/presets';
import { closedToLinks, unbuilt } from '../navigation/route';

export const cardsRoutes = {
  addCard: unbuilt(profileCard),
  addCard3DSWebView: closedToLinks(unbuilt({ ...modal, cardStyle: transparentCard })),
  cardScan: unbuilt(withHeader),
  cardScanResult: unbuilt(fadeModal),
  reportCardContainer: unbuilt(profileCard),
  reportCardBottomSheet: unbuilt(alwaysAnimatedSheet),
};
