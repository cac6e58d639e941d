import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMOnboardingContainer } from '#/core/sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { CardFailureModal } from '#/features/paying/cards/components/CardFailureModal';
import { getNewCard, getShowFailureModal } from '#/features/paying/cards/selectors';
import { RegisterFooter } from '../components/RegisterFooter';
import { CardForm } from './CardForm';
import { useFirstCardStep } from './useFirstCardStep';

export const RegisterAddCardContainer = () => {
  const { isLoading, submitted, submit, skip } = useFirstCardStep();
  const newCard = useAppSelector(getNewCard);
  const showsFailure = useAppSelector(getShowFailureModal);
  const submitTyped = () => {
    // January typed as 1 gets its 0 when its field is left, and a press doesn't leave it.
    const cardExpiryMonth = newCard.cardExpiryMonth?.replace(/^1$/, '01');
    submit({ ...newCard, cardExpiryMonth });
  };
  return (
    <>
      <LMOnboardingContainer
        header={t('register.addCard.header')}
        isLoading={isLoading}
        style={pageMargins}
      >
        <View style={[s.aifs, s.mv2]}>
          <LMBlueLink I18nId="register.addCard.skip" onPress={skip} testID="skipFirstCard" />
        </View>
        <CardForm isLoading={Boolean(submitted)} showFailureModal={showsFailure} />
        <RegisterFooter step={5} onPress={submitTyped} testID="submitCardBtn" />
      </LMOnboardingContainer>
      <CardFailureModal />
    </>
  );
};
