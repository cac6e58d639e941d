import { useEffect, useState } from 'react';
import { Animated, Image, View, type ViewStyle } from 'react-native';

import { getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { isWeb } from '#/core/helpers/platform';
import { useBackButton } from '#/core/navigation/useBackButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { loadLumoraCardTabDone } from '../actions';
import { getLumoraCardImage } from '../art/getLumoraCardImage';
import { WalletProviderNames } from '../constants';
import { HowItWorksNote } from './HowItWorksNote';
import { SetUpPage } from './SetUpPage';
import { stepOf } from './stepOf';
import { useAddToWallet } from './useAddToWallet';
import { WalletButton, WalletButtonLabels } from './WalletButton';
import { WalletTerms } from './WalletTerms';

const RISE = { toValue: 1, duration: 1000, useNativeDriver: !isWeb };
const clipped: ViewStyle = { flexGrow: 1, overflow: 'hidden' };
const pictureArea: ViewStyle = { flexGrow: 1, minHeight: 150 };

const risen = (value: Animated.Value) => ({
  transform: [{ translateY: value.interpolate({ inputRange: [0, 1], outputRange: [1000, 0] }) }],
});

/** A member has paid for the card by now. */
const NoWayBack = () => {
  useBackButton();
  return null;
};

interface Props {
  /** The tab waits until this screen is left. */
  fromCardScreen?: boolean;
  /** Not read: whether a sign-up waits is the slice's to say. */
  fromRegistration?: boolean;
}

export const LumoraCardAddToWallet = ({ fromCardScreen = false }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const country = useAppSelector(getCountryCode);
  const isDirectToWallet = useAppSelector(getIsDirectToWalletEnabled);
  const { wallet, isActiveMember, isLoading, addToWalletPress } = useAddToWallet();
  const picture = getLumoraCardImage('addToWallet', country, wallet, isActiveMember);

  const [[button, notes]] = useState(() => [new Animated.Value(0), new Animated.Value(0)]);
  // A loader that comes in between takes the views away, which stops their movement.
  useEffect(() => {
    if (isLoading) return undefined;
    const entry = Animated.sequence([button, notes].map(value => Animated.timing(value, RISE)));
    entry.start();
    return () => entry.stop();
  }, [button, notes, isLoading]);

  const leave = () => {
    if (fromCardScreen) dispatch(loadLumoraCardTabDone());
    goBack();
  };

  const header = (
    <LMProgressHeader
      {...stepOf(1, isActiveMember)}
      onNavBack={isActiveMember ? undefined : leave}
      shrinkTitle
    />
  );
  return (
    <>
      {isActiveMember ? <NoWayBack /> : null}
      <SetUpPage header={header} isLoading={isLoading}>
        <View style={clipped}>
          <LMTitleText
            I18nId={
              isActiveMember
                ? 'POS.card.addToWallet.title_membership'
                : 'POS.card.addToWallet.title'
            }
            interpolationValues={{ walletName: WalletProviderNames[wallet] }}
            style={[s.f3, s.lh_f3, s.mt4]}
            testID="addCardPrompt"
          />
          <View aria-hidden style={[pictureArea, s.mv3]}>
            {picture ? (
              <Image
                resizeMode="contain"
                source={picture.image}
                style={[s.absolute, s.w_100, s.h_100]}
              />
            ) : null}
          </View>
          <Animated.View style={risen(button)}>
            <WalletButton onPress={addToWalletPress} wallet={wallet} />
          </Animated.View>
          <Animated.View style={[s.mb2, risen(notes)]}>
            {country === 'GB' ? (
              <HowItWorksNote testID="gbHiwText" textId="POS.card.addToWallet.hiwText" />
            ) : null}
            {isDirectToWallet && !isActiveMember ? (
              <WalletTerms buttonName={WalletButtonLabels[wallet]} />
            ) : null}
          </Animated.View>
        </View>
      </SetUpPage>
    </>
  );
};
