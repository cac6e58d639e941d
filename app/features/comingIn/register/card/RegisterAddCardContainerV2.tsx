import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { isShortPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showBillingAddress } from '#/features/account/address/addressConfig';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { LMCardForm } from '#/features/paying/cards/cardForm/LMCardForm';
import { AddressItem } from '#/features/paying/cards/components/AddressItem';
import { CardFailureModal } from '#/features/paying/cards/components/CardFailureModal';
import {
  getErrorMessage,
  getNewCard,
  getShowFailureModal,
} from '#/features/paying/cards/selectors';
import type { CardParams } from '#/features/paying/cards/types';
import { useFirstCardStep } from './useFirstCardStep';

export const RegisterAddCardContainerV2 = () => {
  const { isLoading, submitted, submit, skip, log } = useFirstCardStep();
  const newCard = useAppSelector(getNewCard);
  const errorMessage = useAppSelector(getErrorMessage);
  const showsFailure = useAppSelector(getShowFailureModal);
  const needsAddress = showBillingAddress(useAppSelector(getCountryCode));

  const addCard = (card: CardParams) => {
    log('Clicked');
    submit(card);
  };
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <LMLoadingContainer
        scroll
        keyboardShouldPersistTaps="handled"
        isLoading={isLoading}
        style={[s.ph3, isShortPhone && s.pt2]}
      >
        <LMTitleText>{t('register.addNewCard.header')}</LMTitleText>
        <LMText
          I18nId="register.addNewCard.subHeader"
          style={[s.f5, s.gray40, s.mt2, isShortPhone ? s.mb2 : s.mb4]}
        />
        <LMCardForm
          isRegisterAddCardV2
          initialCard={submitted ?? newCard}
          isLoading={Boolean(submitted)}
          onSubmit={addCard}
          buttonTitle={t('register.addNewCard.header')}
        >
          {errorMessage && !showsFailure ? (
            <LMErrorText style={[s.f6, s.mb3]}>{errorMessage}</LMErrorText>
          ) : null}
          {needsAddress ? <AddressItem /> : null}
        </LMCardForm>
      </LMLoadingContainer>
      {/* The only way on without a card stays in sight on a small phone. */}
      {isLoading ? null : (
        <View style={[s.aic, s.ph3, isShortPhone ? s.pv2 : s.pv3]}>
          <LMBlueLink
            I18nId="register.addNewCard.skip"
            onPress={skip}
            testID="skipFirstCard"
            style={s.tc}
          />
        </View>
      )}
      <CardFailureModal />
    </SafeAreaView>
  );
};
