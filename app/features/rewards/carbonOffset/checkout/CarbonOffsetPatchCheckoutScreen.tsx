import { useReducer } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { writeMark } from '#/core/helpers/marks';
import { useKeyboardStatus } from '#/core/helpers/useKeyboardStatus';
import { t } from '#/core/i18n/I18n';
import { formatNumberAsMoney } from '#/core/i18n/money';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { LMKeyboardAvoidingView } from '#/core/sharedComponents/containers/LMKeyboardAvoidingView';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getConsumerId, getCountryCode } from '#/features/account/consumer/selectors';
import { recordError } from '#/platform/measuring/crashLog';
import { openSystemBrowser } from '#/platform/pages/systemBrowser';
import { TopRow } from '../components/TopRow';
import { PATCH_ORDER_PAYER, PENDING_PATCH_ORDER_POST } from '../marks';
import { getCarbonOffsetStatus } from '../selectors';
import { EMPTY_ENTRY, enterAmount } from './amountEntry';
import { AmountField } from './AmountField';
import { CheckoutTerms } from './CheckoutTerms';
import { getCheckoutAddress } from './getCheckoutAddress';
import { PatchProjectInfo, type PatchProjectInfoProps } from './PatchProjectInfo';

type Props = PatchProjectInfoProps & Pick<ScreenProps, 'navigation'>;

export const CarbonOffsetPatchCheckoutScreen = ({ navigation, ...project }: Props) => {
  const dispatch = useAppDispatch();
  const { carbonFootprint } = useAppSelector(getCarbonOffsetStatus);
  const consumerId = useAppSelector(getConsumerId);
  const country = useAppSelector(getCountryCode);
  const [entry, changeText] = useReducer(enterAmount, EMPTY_ENTRY);
  const isKeyboardShown = useKeyboardStatus();
  const insets = useSafeAreaInsets();
  const prompt = t('carbonOffset.patchCheckout.inputPrompt', {
    amount: formatNumberAsMoney(carbonFootprint, country),
  });

  const [pay] = useActOnce(async () => {
    amplitudeClient.logEvent('Carbon Offset - Checkout to Patch');
    void writeMark(PATCH_ORDER_PAYER, consumerId ?? '');
    void writeMark(PENDING_PATCH_ORDER_POST, true);
    Keyboard.dismiss();
    try {
      await openSystemBrowser(
        getCheckoutAddress(entry.text, project.projectId ?? '', consumerId ?? ''),
      );
      // A link or a sign-out may have led elsewhere meanwhile.
      if (navigation.isFocused()) NavigationService.navigate('carbonOffsetScreen');
    } catch (error) {
      recordError(error);
      dispatch(showToast({ content: t('errors.default'), type: 'FAILURE' }));
    }
  });

  return (
    <LMKeyboardAvoidingView style={[s.flx_i, s.bg_white]}>
      <TopRow titleId="carbonOffset.patchCheckout.title" />
      <ScrollView contentContainerStyle={s.pa3} keyboardShouldPersistTaps="handled" style={s.flx_i}>
        <PatchProjectInfo {...project} />
        <LMText style={[s.f4, s.b, s.tc, s.mt4]}>{prompt}</LMText>
        <AmountField entry={entry} label={prompt} onChangeText={changeText} />
        <CheckoutTerms />
      </ScrollView>
      <View style={[s.ph3, s.pt2, !isKeyboardShown && { marginBottom: insets.bottom + sizes.mb3 }]}>
        <LMButton
          semiRounded
          disabled={!entry.canPay}
          I18nId="carbonOffset.patchCheckout.paymentButtonText"
          onPress={pay}
          type="primary"
        />
      </View>
    </LMKeyboardAvoidingView>
  );
};
