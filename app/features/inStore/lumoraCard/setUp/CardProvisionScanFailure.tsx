import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { leaveToShop } from '#/features/comingIn/idv/leaveToShop';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { SetUpPage } from './SetUpPage';

const question = [s.f5, s.b, s.mt4];
const answer = [s.f5, s.mt2];

export const CardProvisionScanFailure = () => {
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
