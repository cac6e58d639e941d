/*
 * Draws the newer layout of the first-card step, where the card form has its own submit button and
 * passes the card to addCard. Submitting, skipping and clean-up come from useFirstCardStep, which
 * the older layout shares. The page adds the error text and, depending on the country, the billing
 * address inside the form. The skip link sits outside the scrolling part and is taken away while
 * the step is loading.
 */
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { showBillingAddress } from '../../address/addressConfig';
import { LMCardForm } from '../../cards/cardForm/LMCardForm';
import { AddressItem } from '../../cards/components/AddressItem';
import { CardFailureModal } from '../../cards/components/CardFailureModal';
import { getErrorMessage, getNewCard, getShowFailureModal } from '../../cards/selectors';
import type { CardParams } from '../../cards/types';
import { getCountryCode } from '../../consumer/selectors';
import { isShortPhone } from '../../helpers/screen';
import { t } from '../../i18n/I18n';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { LMErrorText } from '../../sharedComponents/text/LMErrorText';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { useFirstCardStep } from './useFirstCardStep';

export const RegisterAddCardContainerV2 = () => {
  // The submitted card takes precedence over the store's new card as the form's initial value, so
  // the form keeps showing what was sent until the hook clears it.
  const { isLoading, submitted, submit, skip, log } = useFirstCardStep();
  const newCard = useAppSelector(getNewCard);
  const errorMessage = useAppSelector(getErrorMessage);
  // Holds back the inline error while the failure modal is due, so that one failure isn't told
  // twice.
  const showsFailure = useAppSelector(getShowFailureModal);
  // The hook call is an argument and still runs on each render, as hooks must; only its result
  // decides whether AddressItem is drawn.
  const needsAddress = showBillingAddress(useAppSelector(getCountryCode));

  // The click is logged here and not in submit, so it counts presses, including one that submit
  // drops because a post is already running.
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
            <LMErrorText
              accessibilityLabel="Error message"
              accessibilityValue={{ text: errorMessage }}
              style={[s.f6, s.mb3]}
            >
              {errorMessage}
            </LMErrorText>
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
