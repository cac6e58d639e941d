/*
 * Lets the consumer choose a PIN in the app's own fields. Typing goes to usePinEntry, which hands
 * back the digits, the stage, the error and the handler for new text, and this component only
 * displays them. No request is dispatched from here: the component just watches the one for the
 * PIN to show that the page is busy. The same cells serve for entering and for confirming, and
 * only the label tells the two apart.
 */
import { Keyboard, TouchableOpacity } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { t } from '#/core/i18n/I18n';
import { BackIcon } from '#/core/icons/BackIcon';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';
import { LUMORA_CARD_PIN_SETUP_REQUEST } from '../actions';
import { CodeCells } from '../setUp/CodeCells';
import { HowItWorksNote } from '../setUp/HowItWorksNote';
import { SetUpPage } from '../setUp/SetUpPage';
import { useSetUpEvent } from '../setUp/useSetUpEvent';
import { PIN_LENGTH, usePinEntry } from './usePinEntry';

export const LumoraCardPinNativeContainer = () => {
  const goBack = useGoBack();
  const logEvent = useSetUpEvent();
  // Used only to add the terms note for Great Britain.
  const country = useAppSelector(getCountryCode);
  // Fills the card's name into the header and the confirming label, so both follow the active
  // membership.
  const names = { activeLMCardName: useAppSelector(getActiveLumoraCardName) };
  const isLoading = useIsLoading(LUMORA_CARD_PIN_SETUP_REQUEST, true);
  // The error is a translation id and not a text, so it is translated where it is shown.
  const { typed, isConfirming, errorId, type } = usePinEntry();

  // Called by the back button in the header alone, so the event stands for leaving by that button.
  const leave = () => {
    logEvent(analyticsEventNames.CLOSED_PROVISIONING_SET_PIN);
    goBack();
  };

  // Used twice, as the visible line and as the accessibility label of the cells. The visible line
  // is a polite live region, so a screen reader announces the change from entering to confirming.
  const label = isConfirming
    ? t('POS.card.lumoraCard.pinNativeContainer.PINCode.confirm', names)
    : t('POS.card.lumoraCard.pinNativeContainer.PINCode.setup');
  const back = (
    <TouchableOpacity
      accessibilityLabel={t('sharedComponents.back')}
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      onPress={leave}
      style={[s.asfs, s.pv2]}
    >
      <BackIcon color={palette.black} />
    </TouchableOpacity>
  );
  // Enabled once all the digits are typed, yet it submits nothing and only puts the keyboard away.
  // Sending from here as well would send the PIN a second time.
  const button = (
    <LMButton
      disabled={typed.length < PIN_LENGTH}
      I18nId="POS.card.lumoraCard.pinNativeContainer.continue"
      // The last digit has sent the PIN already.
      onPress={() => Keyboard.dismiss()}
      semiRounded
      testID="PIN Code Continue"
    />
  );
  return (
    <SetUpPage footer={button} header={back} isLoading={isLoading}>
      <LMTitleText style={[s.f3, s.lh_f3, s.mt3]}>
        {t('POS.card.lumoraCard.pinNativeContainer.default.header', names)}
      </LMTitleText>
      <LMText
        I18nId="POS.card.lumoraCard.pinNativeContainer.default.subHeader"
        style={[s.f5, s.mt2]}
      />
      <LMText aria-live="polite" style={[s.f6, s.gray40, s.mt4, s.mb2]}>
        {label}
      </LMText>
      <CodeCells
        accessibilityLabel={label}
        codeLength={PIN_LENGTH}
        errorMessage={errorId && t(errorId)}
        isSecret
        onTextChange={type}
        value={typed}
      />
      {country === 'GB' ? (
        <HowItWorksNote
          testID="gbTermsAndConditions"
          textId="POS.card.lumoraCard.pinNativeContainer.termsAndConditions"
        />
      ) : null}
    </SetUpPage>
  );
};
