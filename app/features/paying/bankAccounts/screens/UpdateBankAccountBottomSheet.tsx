import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getPlaidUpdateToken, handlePlaidRelinkSuccess } from '../actions';
import { LegalLink } from '../components/LegalLink';
import { PlaidLink } from '../linking/PlaidLink';
import { getBankAccountUpdateToken } from '../selectors';
import type { BankAccountRecord } from '../types';

/** Renews the link of an account whose bank no longer accepts it. */
export const UpdateBankAccountBottomSheet = ({
  bankAccount,
}: {
  bankAccount: BankAccountRecord;
}) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(getBankAccountUpdateToken);
  const sheet = useRef<SheetHandle>(null);

  useEffect(() => {
    dispatch(getPlaidUpdateToken(String(bankAccount.id)));
  }, [dispatch, bankAccount.id]);

  return (
    <LMBottomSheetDynamicV2 ref={sheet} hidingHandleComponent backgroundStyle={s.bg_white}>
      <LMBottomSheetHeader
        onClosePress={() => sheet.current?.close()}
        style={[s.aifs, s.ph0, s.pt4, s.pb2, { height: 'auto' }]}
        closeButtonStyle={s.mt1}
      >
        <LMText
          I18nId="bankAccount.reLinkBankAccount.headline"
          accessibilityRole="header"
          style={[s.flx_i, s.f4, s.b, s.mr3]}
        />
      </LMBottomSheetHeader>
      <View style={s.pb3}>
        <LMText
          I18nId="bankAccount.reLinkBankAccount.content"
          interpolationValues={{
            bank: bankAccount.issuingBank,
            accountNumber: bankAccount.numberMask,
          }}
          style={s.f5}
        />
        <LMText
          I18nId="bankAccount.reLinkBankAccount.disclaimer.copy-1"
          style={[s.f6, s.gray40, s.mv3]}
        >
          <LegalLink
            I18nId="bankAccount.reLinkBankAccount.disclaimer.link-1"
            route="installmentAgreementWebView"
          />
          {t('bankAccount.reLinkBankAccount.disclaimer.copy-2')}
        </LMText>
        <PlaidLink
          tokenConfig={{ token: token ?? '', noLoadingState: false }}
          onSuccess={success => dispatch(handlePlaidRelinkSuccess(success, bankAccount))}
        >
          <LMButton semiRounded I18nId="bankAccount.addBank.cta" loading={!token} />
        </PlaidLink>
      </View>
    </LMBottomSheetDynamicV2>
  );
};
