import { View } from 'react-native';

import type { CountryCode } from '../../constants/regions';
import { getCountryCode } from '../../consumer/selectors';
import { I18n, t } from '../../i18n/I18n';
import { LMWebView } from '../../inAppBrowser/LMWebView';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

interface Props {
  /** The text of its only tab. */
  nameId?: string;
  getUrl: (countryCode: CountryCode, locale: string) => string | null;
}

/** A document of the web site over the whole screen. Blank where the country has none. */
export const LegalPage = ({ nameId, getUrl }: Props) => {
  const url = getUrl(useAppSelector(getCountryCode), I18n.currentLocale());
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <LMWebView hideBack showClose options={[{ name: nameId ? t(nameId) : '', url }]} />
    </View>
  );
};
