import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getAchExperimentCopy, getPromptACH } from '#/core/featureFlags/selectors';
import { CheckIcon } from '#/core/icons/CheckIcon';
import { useCloseKeys } from '#/core/navigation/useCloseKeys';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { UPDATE_PREFERRED_BANK_REQUEST, updatePreferredBankRequest } from '../../actions';
import { BankMark } from '../../components/BankMark';
import { FundsNote } from '../../components/FundsNote';
import { getBankAccountSelectAccountSelected, getPromptPreferredOnSuccess } from '../../selectors';
import type { BankAccountRecord } from '../../types';

interface Props {
  savedAccount?: BankAccountRecord;
}

const PreferredPrompt = ({
  account,
  onDecline,
}: {
  account: BankAccountRecord;
  onDecline: () => void;
}) => {
  const dispatch = useAppDispatch();
  const isUpdating = useIsLoading(UPDATE_PREFERRED_BANK_REQUEST, true);
  return (
    <View style={[s.bt, s.b__gray90, s.pt3]}>
      <LMText
        I18nId="bankAccount.success.accountSelect.promptPreferred"
        style={[s.f5, s.b, s.tc, s.mb3]}
      />
      <LMButton
        semiRounded
        I18nId="bankAccount.success.accountSelect.yes"
        loading={isUpdating}
        onPress={() => dispatch(updatePreferredBankRequest(account.id))}
      />
      <LMButton
        semiRounded
        I18nId="bankAccount.success.accountSelect.no"
        type="transparent"
        textStyle={s.black}
        onPress={onDecline}
      />
    </View>
  );
};

export const BankAccountSuccessAccountSelect = ({ savedAccount }: Props) => {
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const chosen = useAppSelector(getBankAccountSelectAccountSelected);
  const mayPrompt = useAppSelector(
    state => getPromptPreferredOnSuccess(state) && getPromptACH(state),
  );
  const isAlt = useAppSelector(getAchExperimentCopy);
  useCloseKeys(goBack);

  return (
    <View style={[s.flx_i, s.jcfe, { paddingTop: insets.top }]}>
      <View accessibilityViewIsModal style={[s.bg_white, s.br5, s.br__top, { flexShrink: 1 }]}>
        <LMCloseButton
          type="alternate"
          color={palette.black}
          style={[s.top_3, s.right_3]}
          onPress={goBack}
          testID="closeBtn"
        />
        <ScrollView
          contentContainerStyle={[s.ph3, s.pt4, { paddingBottom: insets.bottom + sizes.pb3 }]}
        >
          <CheckIcon size={40} style={s.asc} />
          <LMText
            I18nId="bankAccount.success.accountSelect.header"
            accessibilityRole="header"
            style={[s.f3, s.b, s.tc, s.mt3]}
          />
          {chosen ? (
            <View style={[s.flx_row, s.aic, s.jcc, s.mt2]}>
              <BankMark style={s.mr2} />
              <LMText
                I18nId="bankAccount.success.accountSelect.number"
                interpolationValues={{ accountNumber: chosen.numberMask }}
                style={s.f5}
              />
            </View>
          ) : null}
          <FundsNote alt={isAlt} style={s.mv3} />
          {mayPrompt && savedAccount ? (
            <PreferredPrompt account={savedAccount} onDecline={goBack} />
          ) : (
            <LMButton semiRounded I18nId="bankAccount.success.accountSelect.cta" onPress={goBack} />
          )}
        </ScrollView>
      </View>
    </View>
  );
};
