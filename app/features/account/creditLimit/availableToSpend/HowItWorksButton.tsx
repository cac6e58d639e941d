import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getIsLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';

export const HowItWorksButton = () => {
  const isInStoreSetup = useAppSelector(getIsLumoraCardAdded);
  const open = () => {
    amplitudeClient.logEventWithProps(analyticsEventNames.CARD_HOW_IT_WORKS_CLICK, {
      category: 'Instore',
      isInStoreSetup,
    });
    NavigationService.navigate('lumoraCardHowItWorks', { logParams: { context: 'in-store' } });
  };
  return (
    <LMButton
      I18nId="POS.card.lumoraCard.availToSpend.ctaHiw"
      onPress={open}
      small
      style={[s.h2, { borderRadius: sizes.f7 }]}
      testID="howItWorksBtn"
      textStyle={s.f7}
      type="transparent-dark"
    />
  );
};
