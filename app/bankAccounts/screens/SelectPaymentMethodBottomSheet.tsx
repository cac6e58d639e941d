/*
 * Lets the consumer choose between adding a bank account and adding a card. Both rows go through
 * choose, which logs the choice, closes the sheet and then opens the next step. Feature flags
 * decide the wording and the badge of the bank row.
 */
import { type ReactNode, useEffect } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { amplitudeClient } from '../../analytics/facade';
import { navigateToBankAccount } from '../../cards/paymentNavigation/actions';
import { getPromptACH } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { BankIcon } from '../../icons/BankIcon';
import { ChevronIconThin } from '../../icons/ChevronIconThin';
import { LMCardIcon } from '../../icons/LMCardIcon';
import type { ScreenProps } from '../../navigation/lazyScreen';
import { NavigationService } from '../../navigation/NavigationService';
import { LineSeparator } from '../../sharedComponents/rows/LineSeparator';
import { LMBottomSheet } from '../../sharedComponents/sheets/LMBottomSheet';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s, sizes } from '../../styles/tachyons';
import { TryMeBadge } from '../components/TryMeBadge';
import { useWording } from '../useWording';

interface RowProps {
  icon: ReactNode;
  /**
   * Looked up as it stands, so a wording on trial must be applied before it is passed in.
   */
  I18nId: string;
  hasTag?: boolean;
  onPress: () => void;
  testID: string;
}

const PaymentMethodRow = ({ icon, I18nId, hasTag, onPress, testID }: RowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[s.flx_row, s.aic, s.minh3]}
    testID={testID}
  >
    {icon}
    <View style={[s.flx_i, s.flx_row, s.flx_wrap, s.aic, s.mh3]}>
      <LMText I18nId={I18nId} style={s.f5} />
      {hasTag ? <TryMeBadge /> : null}
    </View>
    <ChevronIconThin direction="right" color={palette.gray70} size={sizes.h1} />
  </TouchableOpacity>
);

/** A bank account or another card? */
export const SelectPaymentMethodBottomSheet = ({ navigation }: Pick<ScreenProps, 'navigation'>) => {
  const dispatch = useAppDispatch();
  const wording = useWording();
  const hasTag = useAppSelector(getPromptACH);
  const { bottom } = useSafeAreaInsets();

  // The empty dependency list logs the view once per mount, not on each render.
  useEffect(() => amplitudeClient.logEvent('Viewed Servicing Add Payment Method'), []);

  const choose = (paymentMethod: 'bank' | 'card') => {
    // After the first tap has closed the sheet it is no longer focused, so a quick second tap is
    // dropped. Otherwise it would go back one screen too many and open the next step twice.
    if (!navigation.isFocused()) return;
    amplitudeClient.logEventWithProps('Selected Payment Method', { paymentMethod });
    // The sheet goes first: called after the navigation, goBack could remove the screen just
    // opened instead of the sheet.
    navigation.goBack();
    // The bank route goes through an action, which leaves the next screen to its handler; a card
    // has one fixed screen.
    if (paymentMethod === 'bank') dispatch(navigateToBankAccount());
    else NavigationService.navigate('addCard');
  };

  // The bottom inset is added as padding, to keep the last row clear of the system's gesture area.
  // With the trial wording on, the bank row's id becomes payments.methodSelect.addBank-alt, while
  // the card row's id stays the same.
  return (
    <LMBottomSheet
      navigation={navigation}
      hidePill
      showCloseButton
      title={t('payments.methodSelect.title')}
      titleStyle={s.ml2}
    >
      <View style={[s.ph2, { paddingBottom: bottom }]}>
        <PaymentMethodRow
          icon={<BankIcon size={28} />}
          I18nId={wording('payments.methodSelect.addBank')}
          hasTag={hasTag}
          onPress={() => choose('bank')}
          testID="addBankAccountBottomsheet"
        />
        <LineSeparator />
        <PaymentMethodRow
          icon={<LMCardIcon size={28} />}
          I18nId="payments.methodSelect.addCard"
          onPress={() => choose('card')}
          testID="addCardBottomsheet"
        />
      </View>
    </LMBottomSheet>
  );
};
