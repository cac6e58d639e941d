import { Fragment } from 'react';
import { ScrollView, View } from 'react-native';

import type { CountryCode } from '#/core/constants/regions';
import { I18n } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMListSeparator } from '#/core/sharedComponents/rows/LMListSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { DocumentRow } from '../components/DocumentRow';
import * as addresses from '../legalAddresses';

const chevron = <ChevronIconThin color={palette.black} size={16} />;

const documentsOf = (country: CountryCode, locale: string) =>
  [
    {
      labelId: 'consumer.privacyPolicy.terms',
      url:
        addresses.termsUrlByCountryCode(country) ?? addresses.getTermsOfServiceURL(country, locale),
    },
    {
      labelId: 'consumer.privacyPolicy.privacyPolicy',
      url:
        addresses.privacyPolicyUrlByCountryCode(country) ??
        addresses.getPrivacyPolicyURL(country, locale),
    },
    { labelId: 'consumer.privacyPolicy.licenses', url: addresses.licenseUrlByCountryCode(country) },
  ].flatMap(({ labelId, url }) => (url ? [{ labelId, url }] : []));

export const PrivacyPolicyContainer = () => {
  const documents = documentsOf(useAppSelector(getCountryCode), I18n.currentLocale());
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      style={[s.flx_i, s.bg_white]}
      contentContainerStyle={[s.ph3, s.pb4]}
    >
      <LMTitleText I18nId="consumer.privacyPolicy.title" />
      <LMText I18nId="consumer.privacyPolicy.subtitle" style={[s.f5, s.mt3, s.mb4]} />
      <View style={[s.ba, s.b__strokeGray, s.br4]}>
        {documents.map(({ labelId, url }, index) => (
          <Fragment key={labelId}>
            {index > 0 ? <LMListSeparator style={s.mh3} /> : null}
            <DocumentRow
              labelId={labelId}
              icon={chevron}
              onPress={() => openLinkingURL({ url, hideBrowserMenuAndControls: true })}
              style={s.ph3}
            />
          </Fragment>
        ))}
      </View>
    </ScrollView>
  );
};
