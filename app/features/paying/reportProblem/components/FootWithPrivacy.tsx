import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { LMSmallHintText } from '#/core/sharedComponents/inputs/LMSmallHintText';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { s } from '#/core/styles/tachyons';

/** The button of a step that takes photos or words, and what becomes of them. */
export const FootWithPrivacy = (button: LMButtonProps) => (
  <>
    <StepButton {...button} />
    <LMSmallHintText I18nId="orders.reportProblem.privacyHint" style={s.tc}>
      <InlineLink
        I18nId="orders.reportProblem.privacyHint2"
        onPress={() => NavigationService.navigate('privacyWebView')}
        style={[s.f7, s.darkGray]}
      />
      {t('orders.reportProblem.privacyHint3')}
    </LMSmallHintText>
  </>
);
