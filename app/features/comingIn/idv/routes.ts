import { closeButton } from '#/core/navigation/closeButton';
import {
  type GetOptions,
  noGesture,
  sheet,
  slide,
  whiteCard,
  withHeader,
} from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';
import { leaveToShop } from './leaveToShop';

const page = { ...slide, headerShown: false, cardStyle: whiteCard };
const fixedSheet = { ...sheet, ...noGesture };

const deadEnd: GetOptions = props => ({
  ...withHeader(props),
  ...noGesture,
  presentation: 'modal',
  cardStyle: whiteCard,
  headerLeft: () => null,
  headerRight: closeButton(leaveToShop),
});

export const idvRoutes = {
  idvConfirmInfo: mainRoute(page, () =>
    import('./screens/IDVConfirmInfo').then(file => file.IDVConfirmInfo),
  ),
  idvChangeDetails: closedToLinks(
    mainRoute(fixedSheet, () =>
      import('./screens/IDVChangeDetails').then(file => file.IDVChangeDetails),
    ),
  ),
  idvWhyThis: closedToLinks(
    mainRoute(fixedSheet, () => import('./screens/IDVWhyThis').then(file => file.IDVWhyThis)),
  ),
  idvResult: closedToLinks(
    mainRoute({ ...page, ...noGesture }, () =>
      import('./screens/IDVResult').then(file => file.IDVResult),
    ),
  ),
  idvTryAgain: closedToLinks(
    mainRoute(fixedSheet, () => import('./screens/IDVTryAgain').then(file => file.IDVTryAgain)),
  ),
  idvError: closedToLinks(
    mainRoute(deadEnd, () => import('./screens/IDVError').then(file => file.IDVError)),
  ),
};
