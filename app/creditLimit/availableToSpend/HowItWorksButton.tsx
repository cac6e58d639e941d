import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { getIsLumoraCardAdded } from '../../lumoraCard/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { useAppSelector } from '../../state/hooks';
import { s, sizes } from '../../styles/tachyons';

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
