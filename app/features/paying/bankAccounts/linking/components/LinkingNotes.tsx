import { View } from 'react-native';

import { ACH_SUPPORTED_CURRENCIES } from '#/core/constants/bankAccounts';
import { CURRENCY_CODE_BY_COUNTRY_CODE } from '#/core/constants/currencies';
import { t } from '#/core/i18n/I18n';
import { CalendarIcon } from '#/core/icons/CalendarIcon';
import { CircleCrossIcon } from '#/core/icons/CircleCrossIcon';
import { DollarCircleIcon } from '#/core/icons/DollarCircleIcon';
import { LinkedBankIcon } from '#/core/icons/LinkedBankIcon';
import { ShopBagIcon } from '#/core/icons/ShopBagIcon';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { s } from '#/core/styles/tachyons';
import { useWording } from '../../useWording';

const NOTES = [
  { Icon: LinkedBankIcon, textId: 'bankAccount.addBank.notes.note-1' },
  { Icon: CalendarIcon, textId: 'bankAccount.addBank.notes.note-2' },
  { Icon: CircleCrossIcon, textId: 'bankAccount.addBank.notes.note-3' },
  { Icon: ShopBagIcon, textId: 'bankAccount.addBank.notes.note-4' },
  { Icon: DollarCircleIcon, textId: 'bankAccount.addBank.notes.note-5' },
];

const currencyValues = {
  count: ACH_SUPPORTED_CURRENCIES.length,
  currencies: ACH_SUPPORTED_CURRENCIES.map(country => CURRENCY_CODE_BY_COUNTRY_CODE[country]).join(
    ', ',
  ),
};

/** The rules for a linked account. */
export const LinkingNotes = () => {
  const wording = useWording();
  return (
    <View style={s.mv3}>
      {NOTES.map(({ Icon, textId }) => (
        <View key={textId} style={[s.flx_row, s.aic, s.pv2]}>
          <Icon size={24} />
          <LMMarkupText style={[s.flx_i, s.f6, s.ml3]}>
            {t(wording(textId), currencyValues)}
          </LMMarkupText>
        </View>
      ))}
    </View>
  );
};
