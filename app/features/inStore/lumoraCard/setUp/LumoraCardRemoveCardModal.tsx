import { View } from 'react-native';

import { analyticsTracker } from '#/core/analytics/facade';
import { isIOS } from '#/core/helpers/platform';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { captureException } from '#/platform/measuring/crashReporting';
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
      color={palette.black}
      onPress={close}
      relative
      small
      style={s.asfe}
      testID="close lumora remove terminated card"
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
