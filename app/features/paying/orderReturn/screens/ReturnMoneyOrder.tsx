import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { StepButton } from '#/core/sharedComponents/buttons/StepButton';
import { StepPage } from '#/core/sharedComponents/containers/StepPage';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { OutcomeMark } from '#/core/sharedComponents/panels/OutcomeMark';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';

const openArticle = () =>
  openLinkingURL({ url: `${settings.siteHosts.lumoraHelp}/selvo/refunds-and-returns` });

/** Orders of the sibling money app are returned there. */
export const ReturnMoneyOrder = () => {
  const goBack = useGoBack();
  return (
    <StepPage
      picture={<OutcomeMark outcome="notice" />}
      titleId="orders.return.returnMoneyOrder.title"
      button={<StepButton I18nId="orders.return.returnMoneyOrder.cta" onPress={goBack} />}
    >
      <LMText I18nId="orders.return.returnMoneyOrder.text1" style={s.f5}>
        <InlineLink I18nId="orders.return.returnMoneyOrder.text2" onPress={openArticle} />
        {t('orders.return.returnMoneyOrder.text3')}
      </LMText>
    </StepPage>
  );
};
