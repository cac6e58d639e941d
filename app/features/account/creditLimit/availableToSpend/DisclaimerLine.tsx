import { TouchableOpacity, View } from 'react-native';

import {
  getIsDirectToWalletEnabled,
  getIsFlexRedesignEnabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { useAppSelector, useAppStore } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  getAmountToSpend,
  getCurrentPreApprovalSummary,
} from '#/features/inStore/preApprovals/selectors';

interface Props {
  loading: boolean;
  isActiveMember: boolean;
}

const LINE = { lineHeight: 16.3 };

const getTextId = (isPayIn4: boolean, namesAgreement: boolean) => {
  if (isPayIn4) {
    return namesAgreement
      ? 'POS.card.lumoraCard.availToSpend.consumerLendingD2WText'
      : 'POS.card.lumoraCard.availToSpend.consumerLendingText';
  }
  return namesAgreement
    ? 'POS.card.lumoraCard.availToSpend.directToWalletText'
    : 'POS.card.lumoraCard.availToSpend.text';
};

/** Says what the amount to spend is; a press explains it. */
export const DisclaimerLine = ({ loading, isActiveMember }: Props) => {
  const store = useAppStore();
  const isAmerican = useAppSelector(getCountryCode) === 'US';
  const isPayIn4 = useAppSelector(getIsFlexRedesignEnabled);
  const namesAgreement = useAppSelector(getIsDirectToWalletEnabled) || (isPayIn4 && isActiveMember);

  const explain = () => {
    const state = store.getState();
    const summary = getCurrentPreApprovalSummary(state);
    NavigationService.navigate('creditLimitDisclaimer', {
      amount: getAmountToSpend(state),
      purchasePaymentAgreementDocumentUrl:
        summary?.purchasePaymentAgreementDocumentUrl ?? undefined,
      renderedHtml: summary?.renderedHtml ?? undefined,
    });
  };
  return (
    <LMHorizontalLoader loading={loading}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={loading}
        hitSlop={HIT_SLOP}
        onPress={explain}
        style={[s.flx_row, s.aic]}
      >
        <View pointerEvents="none" style={[s.mr1, { flexShrink: 1 }]}>
          <LMHtmlText
            fontSize={10.3}
            html={t(getTextId(isPayIn4, namesAgreement))}
            lineHeight={LINE}
            testID="disclaimerText"
          />
        </View>
        {loading ? null : (
          <InfoIconItalic
            color={isAmerican && namesAgreement ? palette.secondary : palette.black}
            size={14}
          />
        )}
      </TouchableOpacity>
    </LMHorizontalLoader>
  );
};
