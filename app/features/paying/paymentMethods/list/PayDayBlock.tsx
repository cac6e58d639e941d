import { useEffect } from 'react';
import { View } from 'react-native';

import { getIsPreferredPaymentDayEnabled } from '#/core/featureFlags/selectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getConsumerTags } from '#/features/account/consumer/actions';
import { useConsumerTagValue } from '#/features/account/consumer/useConsumerTags';
import { getAlignPayDay } from '#/features/paying/alignPayDay/actions';
import { AlignPayDayCta } from '#/features/paying/alignPayDay/components/AlignPayDayCta';
import { HAS_USED_ALIGN_PAY_DAY } from '#/features/paying/alignPayDay/constants';
import { useAlignPayDayData } from '#/features/paying/alignPayDay/hooks';

const SectionTitle = ({ I18nId }: { I18nId: string }) => (
  <LMText I18nId={I18nId} accessibilityRole="header" style={[s.f5, s.b, s.mr2, s.mv1]} />
);

/** The way to the pay day, and the title that then parts the list from it. */
export const PayDayBlock = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(getIsPreferredPaymentDayEnabled);
  const { isEligible } = useAlignPayDayData();
  const isNew = useConsumerTagValue(HAS_USED_ALIGN_PAY_DAY) !== 'true';

  useEffect(() => {
    if (!isEnabled) return;
    dispatch(getAlignPayDay());
    dispatch(getConsumerTags());
  }, [dispatch, isEnabled]);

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
