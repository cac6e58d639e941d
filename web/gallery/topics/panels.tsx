import { useRef, useState } from 'react';
import { View } from 'react-native';

import { CheckIcon } from '#/core/icons/CheckIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMAlertModal } from '#/core/sharedComponents/panels/LMAlertModal';
import { LMCardToast } from '#/core/sharedComponents/panels/LMCardToast';
import { LMErrorNotification } from '#/core/sharedComponents/panels/LMErrorNotification';
import { LMInfoTip } from '#/core/sharedComponents/panels/LMInfoTip';
import { LMMegaToast } from '#/core/sharedComponents/panels/LMMegaToast';
import { LMMessage } from '#/core/sharedComponents/panels/LMMessage';
import {
  LMActionDirection,
  LMActionTheme,
  LMActionType,
} from '#/core/sharedComponents/panels/LMMessage.types';
import { LMOptInMessage } from '#/core/sharedComponents/panels/LMOptInMessage';
import { LMSuperToast } from '#/core/sharedComponents/panels/LMSuperToast';
import { LMToolTip } from '#/core/sharedComponents/panels/LMToolTip';
import { LMTopBanner, type LMTopBannerHandle } from '#/core/sharedComponents/panels/LMTopBanner';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { Show } from '../Show';
import { TabPanels } from '../TabPanels';
import { inNavigation } from './inNavigation';

const doNothing = () => {};

const ErrorModal = inNavigation(
  () => (
    <LMAlertModal
      isError
      title="Whoops"
      body="Your payment did not go through. Nothing was taken from your card."
      onClosePress={doNothing}
    />
  ),
  640,
);

const Sliding = () => {
  const [shown, setShown] = useState<'super' | 'mega' | 'card'>();
  const banner = useRef<LMTopBannerHandle>(null);
  const hide = () => setShown(undefined);
  return (
    <View style={[s.of_hidden, s.bg_gray96, { height: 340, paddingTop: 130, gap: 8 }]}>
      <LMButton small onPress={() => setShown('super')}>
        Super toast
      </LMButton>
      <LMButton small onPress={() => setShown('mega')}>
        Mega toast
      </LMButton>
      <LMButton small onPress={() => setShown('card')}>
        Card toast
      </LMButton>
      <LMButton small onPress={() => banner.current?.show()}>
        Top banner
      </LMButton>
      <LMSuperToast show={shown === 'super'} title="Card created" onClosePress={hide}>
        <LMText>Use it at the checkout within a day.</LMText>
      </LMSuperToast>
      <LMMegaToast
        show={shown === 'mega'}
        textColor="white"
        header={<LMText style={[s.white, s.b]}>You are back!</LMText>}
        containerStyle={s.bg_black}
        onClosePress={hide}
      >
        <LMText style={[s.white, s.ml2]}>Your card has been renewed.</LMText>
      </LMMegaToast>
      <LMCardToast visible={shown === 'card'}>
        <LMText style={s.white}>You have a refund waiting.</LMText>
      </LMCardToast>
      <LMTopBanner
        ref={banner}
        I18nId="consumer.promoAdding.addSuccess"
        icon={<CheckIcon />}
        leaveDuration={200}
        style={{ width: '80%' }}
      />
    </View>
  );
};

export const Topic = () => (
  <View>
    <Show name="Messages" style={{ gap: 8 }}>
      <LMMessage
        icon
        headline="Set a PIN"
        message="Log in <b>faster</b> with four digits."
        dismissable={{ onPress: doNothing }}
        actions={[
          { text: 'Not now', type: LMActionType.Link, onPress: doNothing },
          {
            text: 'Set a PIN',
            type: LMActionType.Button,
            theme: LMActionTheme.Dark,
            onPress: doNothing,
          },
        ]}
      />
      <LMMessage
        emphasis
        icon
        message="This is your final payment."
        actionDirection={LMActionDirection.Horizontal}
        actions={[{ text: 'Details', type: LMActionType.Link, onPress: doNothing }]}
        dismissable={{ onPress: doNothing }}
      />
      <LMMessage
        headline="Add the card to your phone"
        message="Then pay in store with a tap."
        ctaButtonText="Add"
        onCtaButtonPress={doNothing}
      />
      <LMOptInMessage
        headline="Pay with your points"
        message="Turn them into cash at any time."
        buttonText="Join"
        onPress={doNothing}
      />
    </Show>
    <Show name="Tips" style={{ gap: 12 }}>
      <LMInfoTip trianglePointUp title="Favourites" body="All that you saved is here." />
      <LMInfoTip body="Tap to see how it works in store." />
      <LMToolTip title="Budget" body="See what a list would cost you each fortnight." />
    </Show>
    <Show name="Error notification" style={{ height: 190 }}>
      <LMErrorNotification style={{ width: '100%' }} onClose={doNothing}>
        You have a payment overdue. Pay it now to keep shopping.
      </LMErrorNotification>
    </Show>
    <Show name="Sliding panels">
      <Sliding />
    </Show>
    <Show name="Panels of a tab">
      <TabPanels />
    </Show>
    <Show name="Alert modal">
      <ErrorModal />
    </Show>
  </View>
);
