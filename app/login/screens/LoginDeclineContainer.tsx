import { getRegion } from '../../consumer/selectors';
import { showHelpCenter } from '../../helpCentre/actions';
import { t } from '../../i18n/I18n';
import { resetToLaunch } from '../../navigation/actions';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMCloseButton } from '../../sharedComponents/buttons/LMCloseButton';
import { LMHeader } from '../../sharedComponents/text/LMHeader';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { StoppedLogin } from '../components/StoppedLogin';

interface Props {
  isResetPassword?: boolean;
}

/** Says that a login, or a password reset, is refused for now. */
export const LoginDeclineContainer = ({ isResetPassword = false }: Props) => {
  const dispatch = useAppDispatch();
  const isAmerican = useAppSelector(getRegion) === 'NORTH_AMERICA';
  const variant = isResetPassword ? 'Password' : '';
  // The refused reset has replaced the screens before it.
  const leave = () => {
    if (isResetPassword) NavigationService.dispatch(resetToLaunch());
    else NavigationService.goBack();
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
