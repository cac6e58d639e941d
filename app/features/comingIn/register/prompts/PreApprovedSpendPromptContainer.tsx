import { useCallback, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { getRegistrationSuccessScreenCardSetupCTA } from '#/core/featureFlags/fieldSelectors';
import { isLargePhone, isMediumLargePhone, isShortPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { softShadow } from '#/core/styles/softShadow';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getCreditLimit, getIsFetching } from '#/features/account/creditLimit/selectors';
import { postAuthNext } from '#/features/comingIn/launch/actions';
import { useAnswerOnce } from '#/features/comingIn/launch/useAnswerOnce';
import { setFromRegistration } from '#/features/inStore/lumoraCard/actions';
import { LoyaltyOnboardingOptIn } from '#/features/rewards/loyalty/joining/LoyaltyOnboardingOptIn';
import { LoyaltyOnboardingOptInBottomSheet } from '#/features/rewards/loyalty/joining/LoyaltyOnboardingOptInBottomSheet';
import { useOnboardingOptIn } from '#/features/rewards/loyalty/joining/useOnboardingOptIn';

const Note = ({ titleId, textId }: { titleId: string; textId: string }) => (
  <View style={s.mt4}>
    <LMText I18nId={titleId} accessibilityRole="header" style={[s.f5, s.b]} />
    <LMText I18nId={textId} style={[s.f5, s.mt1]} />
  </View>
);

/** The last screen of a sign-up: how much there is to spend. */
export const PreApprovedSpendPromptContainer = () => {
  const dispatch = useAppDispatch();
  const country = useAppSelector(getCountryCode);
  const isFetching = useAppSelector(getIsFetching);
  const creditLimit = formatMoney(useAppSelector(getCreditLimit));
  const { setupCardCTA, skipCardTutorial } = useAppSelector(
    getRegistrationSuccessScreenCardSetupCTA,
  );

  const { isOffered, tellChoice, ...optIn } = useOnboardingOptIn();
  const learnMore = useRef<SheetHandle>(null);
  const openLearnMore = useCallback(() => learnMore.current?.expand(), []);

  const handleStartShopping = useAnswerOnce(() => {
    tellChoice();
    amplitudeClient.logEventWithProps(
      analyticsEventNames.PREAPPROVED_SPEND_START_SHOPPING_CTA_CLICK,
      { creditLimit },
    );
    dispatch(postAuthNext());
  });
  // The card's set-up lets the sign-up go on once it has ended.
  const handleSetupCard = useAnswerOnce(() => {
    tellChoice();
    amplitudeClient.logEvent(analyticsEventNames.PREAPPROVED_SPEND_SETUP_CARD_CTA_CLICK);
    dispatch(setFromRegistration());
    if (skipCardTutorial) NavigationService.navigate('lumoraCardAddToWallet');
    else NavigationService.navigate('lumoraCardTutorial', { fromRegistration: true });
  });

  if (isFetching) return <LMLoadingContainer isLoading style={s.bg_white} />;
  const start = {
    I18nId: 'register.preApprovedSpend.start',
    testID: 'startShopping',
    onPress: handleStartShopping,
  };
  return (
    <SafeAreaView style={[s.flx_i, s.bg_white]}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[s.pa3, isLargePhone || isMediumLargePhone ? s.pt5 : s.pt4]}
        style={s.flx_i}
      >
        <LMTitleText I18nId="register.preApprovedSpend.header" />
        <View style={[s.bg_primary, s.br4, s.pa4, s.mt4]}>
          <LMText style={[s.f5, s.tc]}>
            {t(`register.preApprovedSpend.subHeader-${country}`, {
              defaults: [{ scope: 'register.preApprovedSpend.subHeader' }],
            })}
          </LMText>
          <LMText adjustsFontSizeToFit numberOfLines={1} style={[s.f1, s.b, s.tc, s.mt2]}>
            {creditLimit}
          </LMText>
        </View>
        <Note
          titleId="register.preApprovedSpend.uniqueHeader"
          textId="register.preApprovedSpend.unique"
        />
        <Note
          titleId="register.preApprovedSpend.fyiHeader"
          textId="register.preApprovedSpend.fyi"
        />
      </ScrollView>
      {/* On a short phone the words go on under it. */}
      <View style={[s.bg_white, isShortPhone && softShadow]}>
        {isOffered ? (
          <View style={[s.ph3, s.pt3]}>
            <LoyaltyOnboardingOptIn {...optIn} onLearnMorePressed={openLearnMore} />
          </View>
        ) : null}
        {setupCardCTA ? (
          <View style={[s.ph3, s.pt3]}>
            <LMButton
              type="primary-dark"
              semiRounded
              I18nId="register.preApprovedSpend.setupCard"
              onPress={handleSetupCard}
            />
            <LMText
              {...start}
              semibold
              accessibilityRole="button"
              style={[s.f5, s.tc, s.pv3, { textDecorationLine: 'underline' }]}
            />
          </View>
        ) : (
          <View style={s.pa3}>
            <LMButton {...start} type="primary-dark" semiRounded />
          </View>
        )}
      </View>
      {isOffered ? <LoyaltyOnboardingOptInBottomSheet ref={learnMore} /> : null}
    </SafeAreaView>
  );
};
