import { useState } from 'react';
import { View, type ViewStyle } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { VERIFICATION_CODE_LENGTH } from '#/core/constants/limits';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { LMProgressHeader } from '#/core/sharedComponents/progress/LMProgressHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { HasFailed } from '#/core/state/loading/selectors';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { getMobileNumber } from '#/features/account/consumer/selectors';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import * as actions from '../actions';
import { getError } from '../selectors';
import { CodeCells } from './CodeCells';
import { SetUpPage } from './SetUpPage';
import { stepOf } from './stepOf';
import { useSetUpEvent } from './useSetUpEvent';

const CHECKS = [actions.VERIFY_LUMORA_CARD_SMS_CODE_REQUEST, actions.ID_VERIFICATION_REQUEST];

const logo: ViewStyle = { height: sizes.f5, marginTop: 2 };

const getPrompt = (mobile?: string | null) =>
  mobile && mobile.length > 7
    ? t('POS.card.lumoraCard.smsVerification.headerNumber', {
        maskedNumber: mobile.slice(0, 3).padEnd(mobile.length - 4, '*') + mobile.slice(-4),
      })
    : t('POS.card.lumoraCard.smsVerification.headerMobile');

export const LumoraCardSMSVerification = () => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const logEvent = useSetUpEvent();
  const mobile = useAppSelector(getMobileNumber);
  const error = useAppSelector(getError);
  const isActiveMember = useAppSelector(getShouldShowMemberActive);
  const [code, setCode] = useState('');
  const [isResent, setIsResent] = useState(false);
  const hasSendingFailed = useAppSelector(state =>
    HasFailed(state, actions.ID_VERIFICATION_REQUEST),
  );

  const isChecking = useIsLoading(CHECKS, true);
  const isAdding = useIsLoading(actions.ADD_LUMORA_CARD_TO_WALLET_REQUEST, true);
  // However the wallet ends, it leads away from here: the cells must not show again in between.
  const [hasGoneToWallet, setHasGoneToWallet] = useState(false);
  if (isAdding && !hasGoneToWallet) setHasGoneToWallet(true);

  const verify = (entered: string) => void dispatch(actions.verifyLumoraCardSMSCode(entered));
  const resend = () => {
    logEvent(analyticsEventNames.PRESSED_PROVISIONING_SMS_VERIFICATION_RESEND);
    dispatch(actions.identityVerificationRequest());
    setCode('');
    setIsResent(true);
  };
  const leave = () => {
    logEvent(analyticsEventNames.PRESSED_PROVISIONING_SMS_VERIFICATION_BACK_BUTTON);
    goBack();
  };

  const title = t('POS.card.lumoraCard.smsVerification.headerTitle');
  const isComplete = code.length === VERIFICATION_CODE_LENGTH;
  const color = isComplete ? palette.black : palette.gray40;
  const header = (
    <LMProgressHeader {...stepOf(2, isActiveMember)} onNavBack={leave} shrinkTitle title={title} />
  );
  const button = (
    <LMButton disabled={!isComplete} onPress={() => verify(code)} semiRounded>
      <View style={[s.flx_row, s.aic, s.jcc]}>
        <LMText
          I18nId="POS.card.lumoraCard.smsVerification.continueWith"
          style={[s.f5, s.b, s.mr2, { color }]}
        />
        <View pointerEvents="none">
          <LMLogo color={color} style={logo} />
        </View>
      </View>
    </LMButton>
  );
  return (
    <SetUpPage footer={button} header={header} isLoading={isChecking || hasGoneToWallet}>
      <LMText style={[s.f4, s.mt4]}>{getPrompt(mobile)}</LMText>
      {isResent && !hasSendingFailed ? (
        <LMText
          I18nId="POS.card.lumoraCard.smsVerification.subHeader"
          style={[s.f6, s.gray40, s.mt2]}
        />
      ) : null}
      <CodeCells
        accessibilityLabel={title}
        autoComplete="one-time-code"
        cellHeight={80}
        codeLength={VERIFICATION_CODE_LENGTH}
        containerStyle={s.mv3}
        errorMessage={error?.message}
        onPinEntryComplete={verify}
        onTextChange={setCode}
        value={code}
      />
      <View style={[s.asfs, s.mb3]}>
        <LMBlueLink I18nId="POS.card.lumoraCard.smsVerification.resendLinkText" onPress={resend} />
      </View>
    </SetUpPage>
  );
};
