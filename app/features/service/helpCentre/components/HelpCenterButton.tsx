import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppDispatch } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showHelpCenter } from '../actions';

interface Props {
  screen: string;
  context?: string;
}

/** For the header of a how-it-works page. */
export const HelpCenterButton = ({ screen, context }: Props) => {
  const dispatch = useAppDispatch();
  const openHelp = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.HOW_IT_WORKS_HELP_CENTER_CLICKED, {
      screen,
      context,
    });
    dispatch(showHelpCenter());
  };
  return (
    <LMButton
      I18nId="lumoraCard.howItWorks.helpCenter"
      onPress={openHelp}
      semiRounded
      small
      style={s.h2}
      textStyle={s.f7}
      type="transparent-dark"
    />
  );
};
