import { type GetOptions, timedSheet, untitledCard } from '#/core/navigation/presets';
import { closedToLinks, mainRoute } from '#/core/navigation/route';

const alwaysAnimatedCard: GetOptions = props => ({ ...untitledCard(props), animation: 'default' });

export const alignPayDayRoutes = {
  alignPayDayDrawer: mainRoute(timedSheet, () =>
    import('./screens/AlignPayDayDrawer').then(file => file.AlignPayDayDrawer),
  ),
  alignPayDayPicker: mainRoute(alwaysAnimatedCard, () =>
    import('./screens/AlignPayDayPicker').then(file => file.AlignPayDayPicker),
  ),
  alignPayDayConfirm: closedToLinks(
    mainRoute(alwaysAnimatedCard, () =>
      import('./screens/AlignPayDayConfirm').then(file => file.AlignPayDayConfirm),
    ),
  ),
  alignPayDayDone: closedToLinks(
    mainRoute(timedSheet, () =>
      import('./screens/AlignPayDayDone').then(file => file.AlignPayDayDone),
    ),
  ),
  alignPayDayError: closedToLinks(
    mainRoute(timedSheet, () =>
      import('./screens/AlignPayDayError').then(file => file.AlignPayDayError),
    ),
  ),
  alignPayDayDeleteDrawer: closedToLinks(
    mainRoute(timedSheet, () =>
      import('./screens/AlignPayDayDeleteDrawer').then(file => file.AlignPayDayDeleteDrawer),
    ),
  ),
};
