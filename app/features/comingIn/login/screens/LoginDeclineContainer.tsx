import { t } from '#/core/i18n/I18n';
import { navigateToGuestShop, resetToLaunch } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getRegion } from '#/features/account/consumer/selectors';
import { getIsGuestModeActive } from '#/features/comingIn/auth/selectors';
import { showHelpCenter } from '#/features/service/helpCentre/actions';
import { StoppedLogin } from '../components/StoppedLogin';

interface Props {
  isResetPassword?: boolean;
}

/** Says that the back-end refuses a login, or a password reset, for now. */
export const LoginDeclineContainer = ({ isResetPassword = false }: Props) => {
  const dispatch = useAppDispatch();
  const isAmerican = useAppSelector(getRegion) === 'NORTH_AMERICA';
  const isGuest = useAppSelector(getIsGuestModeActive);
  const variant = isResetPassword ? 'Password' : '';
  // The refused reset has replaced the screens before it.
  const leave = () => {
    if (!isResetPassword) NavigationService.goBack();
    else NavigationService.dispatch(isGuest ? navigateToGuestShop() : resetToLaunch());
  };
  return (
    <StoppedLogin
      closeButton={
        <LMCloseButton
          type="thicker"
          color={palette.black}
          onPress={leave}
          relative
          style={s.asfe}
        />
      }
      button={
        <LMButton
          semiRounded
          type="primary-dark"
          I18nId="login.decline.backToStore"
          onPress={leave}
        />
      }
    >
      <LMHeader headerStyle={s.f3}>{t(`login.decline.declineTitle${variant}`)}</LMHeader>
      <LMText I18nId={`login.decline.declineBody${variant}`} style={[s.f5, s.mt3]}>
        <LMText
          I18nId={isAmerican ? 'login.decline.helpCenter' : 'login.decline.helpCentre'}
          accessibilityRole="link"
          onPress={() => dispatch(showHelpCenter())}
          style={[s.f5, s.b, s.underline]}
        />
        .
      </LMText>
    </StoppedLogin>
  );
};
