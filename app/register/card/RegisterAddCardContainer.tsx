/*
 * Draws the older layout of the first-card step: a skip link, the card form and a footer that
 * submits. The card being typed is read from the store, not handed over by the form, so the
 * footer's press sends whatever getNewCard holds at the last render. Submitting, skipping and
 * clean-up are left to useFirstCardStep.
 */
import { View } from 'react-native';

import { CardFailureModal } from '../../cards/components/CardFailureModal';
import { getNewCard, getShowFailureModal } from '../../cards/selectors';
import { t } from '../../i18n/I18n';
import { LMBlueLink } from '../../sharedComponents/buttons/LMBlueLink';
import { LMOnboardingContainer } from '../../sharedComponents/containers/LMOnboardingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { RegisterFooter } from '../components/RegisterFooter';
import { CardForm } from './CardForm';
import { useFirstCardStep } from './useFirstCardStep';

export const RegisterAddCardContainer = () => {
  const { isLoading, submitted, submit, skip } = useFirstCardStep();
  const newCard = useAppSelector(getNewCard);
  // Goes to the form as a flag, while CardFailureModal is mounted beside the page and gets no
  // props.
  const showsFailure = useAppSelector(getShowFailureModal);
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
        <RegisterFooter step={5} onPress={() => submit(newCard)} testID="submitCardBtn" />
      </LMOnboardingContainer>
      <CardFailureModal />
    </>
  );
};
