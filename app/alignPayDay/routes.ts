/*
 * Maps the pay-day route names to presets: timed sheets for the drawers, the done and the error
 * screen, cards with a header for the picker and the confirmation.
 */
import { cardWithHeader, type GetOptions, timedSheet } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

/**
 * Set after the spread, so this animation wins over the preset's.
 */
const alwaysAnimatedCard: GetOptions = props => ({
  ...cardWithHeader(props),
  animation: 'default',
});

export const alignPayDayRoutes = {
  alignPayDayDrawer: unbuilt(timedSheet),
  alignPayDayDeleteDrawer: unbuilt(timedSheet),
  alignPayDayDone: unbuilt(timedSheet),
  alignPayDayError: unbuilt(timedSheet),
  alignPayDayPicker: unbuilt(alwaysAnimatedCard),
  alignPayDayConfirm: unbuilt(alwaysAnimatedCard),
};
