import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getStatusBarHeight } from '#/platform/device/screen';
import { addPromoCode, clearPromoVerify } from '../actions';
import { getPromoVerify } from '../selectors';
import { ADD_PROMO_CODE_CONTEXT_PROFILE } from '../types';

interface Props {
  /** Fills the field. */
  code?: string;
}

/** On iOS. */
const HEADER_HEIGHT = 44;
const NO_RESULT = { errorMessage: null, successMessage: null };

const CodeForm = ({ code: givenCode = '' }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const { bottom } = useSafeAreaInsets();
  const [code, setCode] = useState(givenCode);
  const [hasSubmitted, setHasSubmitted] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const result = useAppSelector(getPromoVerify);
  // It may be that of a link's code.
  const isOwn = hasSubmitted && result.context === ADD_PROMO_CODE_CONTEXT_PROFILE;
  const { errorMessage, successMessage } = isOwn ? result : NO_RESULT;
  if (isLoading && (errorMessage || successMessage)) setIsLoading(false);

  const [submit] = useActOnce(() => {
    amplitudeClient.logEventWithProps('Submitted Promo Code', {
      isAutoload: Boolean(givenCode),
      promoCode: code,
    });
    dispatch(addPromoCode(code, ADD_PROMO_CODE_CONTEXT_PROFILE));
    setHasSubmitted(true);
    setIsLoading(true);
  }, isLoading);

  useEffect(() => {
    if (errorMessage)
      amplitudeClient.logEventWithProps('Promo Code Not Valid', { promoCode: code });
  }, [errorMessage, code]);

  useEffect(() => {
    if (!code) dispatch(clearPromoVerify());
  }, [dispatch, code]);

  const leave = useEffectEvent(() => {
    goBack();
    amplitudeClient.logEventWithProps('Promo Code Successfully Added', { promoCode: code });
  });
  useEffect(() => {
    if (successMessage && isFocused) leave();
  }, [successMessage, isFocused]);

  useEffect(() => () => void dispatch(clearPromoVerify()), [dispatch]);

  return (
    <LMKeyboardAvoidingView
      keyboardVerticalOffset={getStatusBarHeight() + HEADER_HEIGHT}
      style={[s.flx_i, s.bg_white]}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={s.ph3}>
        <LMTitleText I18nId="consumer.promoAdding.header" style={s.mb2} />
        <LMTextInput
          autoFocus
          autoCapitalize="characters"
          autoCorrect={false}
          placeholder={t('consumer.promoAdding.placeholder')}
          value={code}
          onChangeText={text => setCode(text.trim())}
        />
        {errorMessage ? (
          <LMErrorText semibold style={[s.f6, s.accessory6, s.mt2]}>
            {errorMessage}
          </LMErrorText>
        ) : null}
      </ScrollView>
      <View style={[s.ph3, s.pt2, { paddingBottom: Math.max(bottom, sizes.pb3) }]}>
        <LMButton
          semiRounded
          type="primary-dark"
          disabled={!code}
          loading={isLoading}
          I18nId="consumer.promoAdding.submitPromoCode"
          onPress={submit}
        />
      </View>
    </LMKeyboardAvoidingView>
  );
};

/** A further link's code begins anew on the open screen. */
export const PromoVerifyContainer = ({ code }: Props) => <CodeForm key={code} code={code} />;
