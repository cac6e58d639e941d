import { Fragment } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { ownEntry } from '#/core/helpers/ownEntry';
import { t } from '#/core/i18n/I18n';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';

const ILLION = { name: 'Illion', url: 'https://www.illion.com.au' };

const BUREAUS = {
  EQUIFAX: { name: 'Equifax', url: 'https://www.equifax.com.au' },
  EXPERIAN: { name: 'Experian', url: 'https://www.experian.com.au' },
  ILLION,
  GREENID: ILLION,
};

/** Names the credit bureaus whose records didn't match the profile. */
export const BureauHint = ({ codes, style }: { codes: string[]; style?: StyleProp<TextStyle> }) => (
  <LMText I18nId="idCheck.auCreditHeader.failureHint" style={[s.f7, s.gray40, style]}>
    {codes
      .flatMap(code => ownEntry(BUREAUS, code) ?? [])
      .map(({ name, url }, place) => (
        <Fragment key={place}>
          {place > 0 ? ', ' : null}
          <InlineLink
            onPress={() => openLinkingURL({ url, forceExternalBrowser: true })}
            style={[s.f7, s.b]}
          >
            {name}
          </InlineLink>
        </Fragment>
      ))}
    {t('idCheck.auCreditHeader.failureHint2')}
  </LMText>
);
