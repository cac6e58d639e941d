import { View } from 'react-native';

import { getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { navigateToLumoraCard } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { StoresScrollView } from '#/features/shopping/stores/carousels/StoresScrollView';
import { loadLumoraCardTab, loadLumoraCardTabDone, setUpLumoraCardOnPhone } from '../actions';
import { SetUpPage } from './SetUpPage';
import { WalletButton } from './WalletButton';

const DIRECT = { title: 'POS.card.addCardSuccess.title', body: 'POS.card.addCardSuccess.body' };
const APP_FIRST = {
  title: 'POS.card.addCardSuccess.legacy.title',
  body: 'POS.card.addCardSuccess.legacy.body',
};

interface Props {
  isCardAddedToWatch?: boolean;
}

export const LumoraCardAddCardSuccessModal = ({ isCardAddedToWatch = false }: Props) => {
  const dispatch = useAppDispatch();
  const texts = useAppSelector(getIsDirectToWalletEnabled) ? DIRECT : APP_FIRST;

  const close = () => {
    dispatch(loadLumoraCardTabDone());
    NavigationService.dispatch(navigateToLumoraCard());
  };
  // Under this screen lies the code's, whose loader never ends.
  useBackButton(close);

  const body = (
    <LMMarkupText style={[s.f5, s.mt3]}>
      {t(texts.body, { authorise: t('authorise') })}
    </LMMarkupText>
  );

  if (isCardAddedToWatch) {
    const addToPhone = () => {
      dispatch(loadLumoraCardTab());
      dispatch(setUpLumoraCardOnPhone());
    };
    return (
      <SetUpPage
        footer={<WalletButton onPress={addToPhone} />}
        header={
          <LMCloseButton color={palette.black} onPress={close} relative small style={s.asfe} />
        }
      >
        <LMTitleText I18nId="POS.card.lumoraCard.setupComplete.appleWatch.title" style={s.mt3} />
        {body}
        <LMText
          I18nId="POS.card.lumoraCard.setupComplete.appleWatch.text"
          semibold
          style={[s.f5, s.mv4]}
        />
      </SetUpPage>
    );
  }

  const header = (
    <LMProgressHeader
      currentStep={1}
      onCloseButton={close}
      shrinkTitle
      title={t(isIOS ? 'POS.card.addCardSuccess.headerIOS' : 'POS.card.addCardSuccess.header')}
      totalSteps={1}
    />
  );
  return (
    <SetUpPage
      footer={<LMButton I18nId="POS.card.addCardSuccess.button" onPress={close} semiRounded />}
      header={header}
    >
      <LMTitleText I18nId={texts.title} style={s.mt4} />
      {body}
      <LMDottedLine dotColor={palette.gray} style={s.mt4} />
      <View style={[s.jcc, { flexGrow: 1 }]}>
        <StoresScrollView style={s.pl0} />
      </View>
    </SetUpPage>
  );
};
