import { DIALLING_CODES } from '#/core/constants/diallingCodes';
import type { CountryCode } from '#/core/constants/regions';
import { t } from '#/core/i18n/I18n';
import type { PickerItem } from '../pickers/types';

interface CountryItem extends PickerItem<CountryCode> {
  value: CountryCode;
}

/** What the pickers of the mobile number fields list. Codes outside the table are left out. */
export const getCountryItems = (
  codes: readonly CountryCode[],
  getIcon: (code: CountryCode) => PickerItem['icon'],
): CountryItem[] =>
  codes
    .filter(code => code in DIALLING_CODES)
    .map(code => ({
      label: `${t(`countryNamesByCode.${code}`)} (${DIALLING_CODES[code]})`,
      icon: getIcon(code),
      key: code,
      value: code,
    }));

export const findCountry = (items: readonly CountryItem[], code?: CountryCode) =>
  items.find(item => item.value === code);
