import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '#/core/analytics/facade';
import { getPromptACH } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { BankIcon } from '#/core/icons/BankIcon';
import { LMCardIcon } from '#/core/icons/LMCardIcon';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { ActionRow } from '#/features/paying/cards/components/ActionRow';
import { navigateToBankAccount } from '#/features/paying/cards/paymentNavigation/actions';
import { TryMeBadge } from '../components/TryMeBadge';
import { useWording } from '../useWording';

/** A bank account or another card? */
export const SelectPaymentMethodBottomSheet = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const wording = useWording();
  const hasTag = useAppSelector(getPromptACH);
  const { bottom } = useSafeAreaInsets();

  useEffect(() => amplitudeClient.logEvent('Viewed Servicing Add Payment Method'), []);

  const choose = (paymentMethod: 'bank' | 'card') => {
    if (!navigation.isFocused()) return;
    amplitudeClient.logEventWithProps('Selected Payment Method', { paymentMethod });
    navigation.goBack();
    if (paymentMethod === 'bank') dispatch(navigateToBankAccount());
    else NavigationService.navigate('addCard');
  };

  return (
    <LMBottomSheet
      navigation={navigation}
      hidePill
      showCloseButton
      title={t('payments.methodSelect.title')}
      titleStyle={s.ml2}
    >
      <View style={[s.ph2, { paddingBottom: bottom }]}>
        <ActionRow
          icon={<BankIcon size={28} />}
          I18nId={wording('payments.methodSelect.addBank')}
          tag={hasTag ? <TryMeBadge /> : null}
          onPress={() => choose('bank')}
          testID="addBankAccountBottomsheet"
        />
        <LineSeparator />
        <ActionRow
          icon={<LMCardIcon size={28} />}
          I18nId="payments.methodSelect.addCard"
          onPress={() => choose('card')}
          testID="addCardBottomsheet"
        />
      </View>
    </LMBottomSheet>
  );
};
