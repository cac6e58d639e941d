import { useRef } from 'react';
import { View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { SnackBar } from '#/core/sharedComponents/snackBar/SnackBar';
import Confetti from '#/core/sharedComponents/toast/Confetti';
import { LMToast } from '#/core/sharedComponents/toast/LMToast';
import type { ToastMessage } from '#/core/sharedComponents/toast/types';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { LottieHandle } from '#/platform/views/lottie.types';
import { NoticeChannels } from '../NoticeChannels';
import { LOGO } from '../pictures';
import { Show } from '../Show';
import { inNavigation } from './inNavigation';

const LONG =
  'We could not take your payment of $1,234.50. Please check that your card has enough money, or choose another payment method.';

const toast: ToastMessage = {
  id: 1,
  type: 'DEFAULT',
  postion: 'TOP',
  duration: 'INDEFINITE',
  content: 'Added to your favourites',
  tapToDismiss: false,
};

const TOASTS: Partial<ToastMessage>[] = [
  {},
  { type: 'SUCCESS', headline: 'Payment made', content: 'You have nothing left to pay.' },
  { type: 'FAILURE', content: LONG, ctaText: 'Change payment method' },
  { type: 'ORCA', content: 'Have your phone ready at the counter' },
  {
    leftChild: (
      <LMStoreLogo
        storeName="Blocks"
        imageUri={LOGO}
        tintColor={palette.white}
        containerStyle={s.mr2}
      />
    ),
    content: 'Share this offer with your friends',
    ctaText: 'Share',
  },
];

const SnackBars = () => (
  <View>
    <SnackBar snackBarConfig={{ message: 'We have sent the code again' }} />
    <SnackBar
      snackBarConfig={{
        displayType: 'SUCCESS',
        headline: 'Offer activated',
        message: 'Pay with your card to earn points.',
      }}
    />
    <SnackBar
      snackBarConfig={{
        displayType: 'ERROR',
        message: 'You already have a list of this name',
        ctaText: 'Show the list',
      }}
    />
  </View>
);

const ChannelScreen = inNavigation(NoticeChannels, 560);
const SnackBarScreen = inNavigation(SnackBars, 330);

const Party = () => {
  const confetti = useRef<LottieHandle>(null);
  return (
    <View style={{ height: 300 }}>
      <LMButton onPress={() => confetti.current?.play()}>Confetti</LMButton>
      <Confetti ref={confetti} />
    </View>
  );
};

export const Topic = () => (
  <View>
    <Show name="Toasts" style={{ gap: 8 }}>
      {TOASTS.map(message => (
        <LMToast
          key={message.content ?? ''}
          toast={{ ...toast, ...message }}
          playConfetti={() => {}}
        />
      ))}
    </Show>
    <Show name="The channels at work">
      <ChannelScreen />
    </Show>
    <Show name="All paid">
      <Party />
    </Show>
    <Show name="Snack bars">
      <SnackBarScreen />
    </Show>
  </View>
);
