/*
 * Tells the consumer that the card couldn't be set up and offers shopping online instead. The
 * texts form two pairs of question and answer between a header and the button, which SetUpPage
 * takes as its footer.
 */
import { t } from '../../i18n/I18n';
import { leaveToShop } from '../../idv/leaveToShop';
import { getActiveLumoraCardName } from '../../membership/activeMemberSelectors';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMHeader } from '../../sharedComponents/text/LMHeader';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { SetUpPage } from './SetUpPage';

/**
 * Shared by both pairs, and kept outside the component so that the arrays stay the same between
 * renders.
 */
const question = [s.f5, s.b, s.mt4];
const answer = [s.f5, s.mt2];

export const CardProvisionScanFailure = () => {
  // Passed to t() by hand, as these texts are given as children and not through I18nId.
  const names = { activeLMCardName: useAppSelector(getActiveLumoraCardName) };
  const button = (
    <LMButton
      buttonV2
      I18nId="POS.card.lumoraCard.cardScan.shopOnline"
      onPress={leaveToShop}
      semiRounded
    />
  );
  return (
    <SetUpPage footer={button}>
      <LMHeader style={s.mt4}>{t('POS.card.lumoraCard.cardScan.declinedHeader', names)}</LMHeader>
      <LMText accessibilityRole="header" style={question}>
        {t('POS.card.lumoraCard.cardScan.declinedText1')}
      </LMText>
      <LMText style={answer}>{t('POS.card.lumoraCard.cardScan.declinedText2', names)}</LMText>
      <LMText accessibilityRole="header" style={question}>
        {t('POS.card.lumoraCard.cardScan.declinedText3')}
      </LMText>
      <LMText style={answer}>{t('POS.card.lumoraCard.cardScan.declinedText4', names)}</LMText>
    </SetUpPage>
  );
};
