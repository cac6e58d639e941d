/*
 * Puts the pay day entry above the payment methods, with a heading for each of the two. It shows
 * only when the feature flag is on and the consumer is eligible; otherwise it renders nothing, and
 * the second heading goes too.
 */
import { View } from 'react-native';

import { AlignPayDayCta } from '../../alignPayDay/components/AlignPayDayCta';
import { HAS_USED_ALIGN_PAY_DAY } from '../../alignPayDay/constants';
import { useAlignPayDayData } from '../../alignPayDay/hooks';
import { useConsumerTagValue } from '../../consumer/useConsumerTags';
import { getIsPreferredPaymentDayEnabled } from '../../featureFlags/selectors';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

const SectionTitle = ({ I18nId }: { I18nId: string }) => (
  <LMText I18nId={I18nId} accessibilityRole="header" style={[s.f5, s.b, s.mr2, s.mv1]} />
);

/** The way to the pay day, and the title that then parts the list from it. */
export const PayDayBlock = () => {
  const isEnabled = useAppSelector(getIsPreferredPaymentDayEnabled);
  const { isEligible } = useAlignPayDayData();
  // The tag is compared as text, so a missing value counts as new just as 'false' does, and the
  // badge stays until the tag reads 'true'.
  const isNew = useConsumerTagValue(HAS_USED_ALIGN_PAY_DAY) !== 'true';
  // This return has to stay below the hooks, since React needs them called in the same order on
  // every render.
  if (!isEnabled || !isEligible) return null;

  return (
    <View style={s.mb2}>
      <View style={[s.flx_row, s.flx_wrap, s.aic, s.mb2]}>
        <SectionTitle I18nId="consumer.alignPayDay.paymentSelect.preferredPaymentDay" />
        {isNew ? (
          <View style={[s.bg_primary, s.br2, s.ph2]}>
            <LMText I18nId="consumer.alignPayDay.paymentSelect.tag" style={[s.f7, s.b]} />
          </View>
        ) : null}
      </View>
      <AlignPayDayCta />
      <View style={s.mt3}>
        <SectionTitle I18nId="payments.container.paymentMethodsTab" />
      </View>
    </View>
  );
};
