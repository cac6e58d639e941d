import { memo } from 'react';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { StoreLogo, type StoreLogoProps } from './StoreLogo';

interface Props extends StoreLogoProps {
  onError?: (event: unknown) => void;
}

export const SponsoredStoreLogo = memo(function SponsoredStoreLogo(props: Props) {
  return (
    <StoreLogo
      {...props}
      caption={<LMText style={[s.f8, s.gray40]}>{` ${t('search.sponsored')}`}</LMText>}
    />
  );
});
