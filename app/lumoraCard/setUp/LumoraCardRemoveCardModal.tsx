import { View } from 'react-native';

import { captureException } from '../../../platform/measuring/crashReporting';
import { analyticsTracker } from '../../analytics/facade';
import { isIOS } from '../../helpers/platform';
import { postAuthNext } from '../../launch/actions';
import { useAnswerOnce } from '../../launch/useAnswerOnce';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMCloseButton } from '../../sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { LMText } from '../../sharedComponents/text/LMText';
import { LMTitleText } from '../../sharedComponents/text/LMTitleText';
import { useAppDispatch } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { FindDeactivatedLumoraCard } from '../wallet/walletBridge';
import { SetUpPage } from './SetUpPage';
import { useSetUpEvent } from './useSetUpEvent';

export const LumoraCardRemoveCardModal = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const logEvent = useSetUpEvent('Viewed Lumora Upgrade Remove Card');

  const close = useAnswerOnce(() => {
    dispatch(postAuthNext());
    goBack();
  });
  const remove = useAnswerOnce(() => {
    analyticsTracker.trackEvent('lumora_remove_deactivated_card_click');
    logEvent('Clicked - Remove Deactivated Lumora Card');
    close();
    if (isIOS) FindDeactivatedLumoraCard().catch(captureException);
  });

  const header = (
    <LMCloseButton
      accessibilityLabel="close lumora remove terminated card"
      color={palette.black}
      onPress={close}
      relative
      small
      style={s.asfe}
    />
  );
  const button = (
    <LMButton
      I18nId="POS.card.lumoraCard.removeTerminatedCard.button.remove"
      onPress={remove}
      semiRounded
    />
  );
  return (
    <SetUpPage footer={button} header={header}>
      <View style={[s.jcc, s.ph3, s.pb5, { flexGrow: 1 }]}>
        <LMTitleText I18nId="POS.card.lumoraCard.removeTerminatedCard.heading" style={s.tc} />
        <LMText
          I18nId="POS.card.lumoraCard.removeTerminatedCard.subHeading"
          style={[s.f5, s.gray40, s.tc, s.mt3]}
        />
      </View>
    </SetUpPage>
  );
};
