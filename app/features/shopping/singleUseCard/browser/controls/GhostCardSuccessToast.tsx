import { t } from '#/core/i18n/I18n';
import { formatMoney, type MoneyText } from '#/core/i18n/money';
import { LMSuperToast } from '#/core/sharedComponents/panels/LMSuperToast';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  merchantName: string;
  virtualCardAmount: MoneyText;
  show: boolean;
  messageI18nId?: string;
  messageParams?: Record<string, unknown>;
  onClosePress: () => void;
}

export const GhostCardSuccessToast = ({
  merchantName,
  virtualCardAmount,
  messageI18nId,
  messageParams,
  ...panel
}: Props) => (
  <LMSuperToast {...panel} title={t('ghostCard.browser.toast.success.title', { merchantName })}>
    <LMText testID="ghostCardSuccessToast.amount" style={[s.f1, s.b, s.mb2]}>
      {formatMoney(virtualCardAmount)}
    </LMText>
    <LMText testID="ghostCardSuccessToast.description" style={[s.f6, s.mb2]}>
      {t(messageI18nId || 'ghostCard.browser.toast.success.description', {
        ...messageParams,
        merchantName,
      })}
    </LMText>
  </LMSuperToast>
);
