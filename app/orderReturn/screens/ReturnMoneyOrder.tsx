import { settings } from '../../config/settings';
import { t } from '../../i18n/I18n';
import { openLinkingURL } from '../../links/openUrl';
import { StepButton } from '../../sharedComponents/buttons/StepButton';
import { StepPage } from '../../sharedComponents/containers/StepPage';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { OutcomeMark } from '../../sharedComponents/panels/OutcomeMark';
import { InlineLink } from '../../sharedComponents/text/InlineLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';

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
