import { ScrollView, View } from 'react-native';

import { getIsFlexRedesignEnabled } from '#/core/featureFlags/selectors';
import { sentenceCase } from '#/core/helpers/strings';
import { t } from '#/core/i18n/I18n';
import { formatMoney, type MoneyToShow } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMOrderedList } from '#/core/sharedComponents/rows/LMOrderedList';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showLimitHelp } from '#/features/service/helpCentre/actions';
import { CompactButton } from '../CompactButton';

interface Props {
  amount: MoneyToShow;
  purchasePaymentAgreementDocumentUrl?: string;
  renderedHtml?: string;
}

const WORDING = {
  title: 'creditLimit.disclaimer.title',
  text: 'creditLimit.disclaimer.text',
  reasons: 'creditLimit.disclaimer.howReasonDescription',
};
const PAY_IN_4_WORDING = {
  title: 'creditLimit.disclaimer.payin4Title',
  text: 'creditLimit.disclaimer.payin4Text',
  reasons: 'creditLimit.disclaimer.payin4HowReasonDescription',
};

export const CreditLimitDisclaimer = ({
  amount,
  purchasePaymentAgreementDocumentUrl: renderedUrl,
  renderedHtml: renderedPPAHtml,
}: Props) => {
  const dispatch = useAppDispatch();
  const country = useAppSelector(getCountryCode);
  const wording = useAppSelector(getIsFlexRedesignEnabled) ? PAY_IN_4_WORDING : WORDING;
  const hasAgreement = country === 'US' && Boolean(renderedUrl || renderedPPAHtml);
  return (
    <ScrollView contentContainerStyle={[s.ph3, s.pb5]}>
      <LMText adjustsFontSizeToFit numberOfLines={1} style={[s.f0, s.b]} testID="amount">
        {formatMoney(amount)}
      </LMText>
      <LMText accessibilityRole="header" style={[s.f5, s.b]}>
        {`${t(wording.title)} ${t('creditLimit.disclaimer.amount')}`}
      </LMText>
      <LMText I18nId={wording.text} style={[s.f5, s.mt3]} />
      {hasAgreement ? (
        <View style={[s.asfs, s.mt3]}>
          <CompactButton
            I18nId="creditLimit.disclaimer.installmentAgreementButton"
            interpolationValues={{ repayment: sentenceCase(t('repayment')) }}
            onPress={() =>
              NavigationService.navigate('lumoraCardPPAContainer', { renderedPPAHtml, renderedUrl })
            }
            testID="installmentAgreementBtn"
          />
        </View>
      ) : null}
      <LMDottedLine style={s.mv4} />
      <LMText
        accessibilityRole="header"
        I18nId="creditLimit.disclaimer.howReasonsTitle"
        style={[s.f5, s.b]}
      />
      <LMText I18nId={wording.reasons} style={[s.f5, s.mt2]} />
      <LMOrderedList numberStyle={[s.f5, s.mr2]} style={s.mv3}>
        <LMText I18nId="creditLimit.disclaimer.howReason1" style={[s.f5, s.mb1]} />
        <LMText I18nId="creditLimit.disclaimer.howReason2" style={s.f5} />
      </LMOrderedList>
      <LMText
        accessibilityRole="link"
        I18nId="creditLimit.disclaimer.howReasonHelp"
        onPress={() => dispatch(showLimitHelp(country))}
        style={s.f5}
        testID="howItWorkslink"
      >
        <LMText I18nId="creditLimit.disclaimer.howReasonLink" style={[s.f5, s.b, s.underline]} />
      </LMText>
    </ScrollView>
  );
};
