import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { t } from '#/core/i18n/I18n';
import { getCountryCode } from '#/core/requests/context';
import { LMShareButton } from '#/core/sharedComponents/buttons/LMShareButton';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { openOfferShareSheet } from '#/features/shopping/offers/openOfferShareSheet';
import { getOfferById } from '../offers/selectors';
import { handleIndividualOfferShare } from './handleIndividualOfferShare';
import { getShareLink, type ShareContext } from './offerLinks';
import { OffersScreenTooltip } from './OffersScreenTooltip';

interface Props {
  context: ShareContext;
  /** The offer to share. Without one, the page of offers is shared. */
  offerId?: number;
}

const sharePage = (context: ShareContext) => {
  const text = t('loyaltyV2.dealSharing.shareActiveOffers', { appName: settings.appName });
  const content = {
    title: text,
    subject: t('loyaltyV2.dealSharing.shareEmailSubject', { appName: settings.appName }),
    message: text,
    url: getShareLink(context, getCountryCode()),
  };
  return openOfferShareSheet(content, { context });
};

export const OffersShareButton = ({ context, offerId }: Props) => {
  const isPage = context !== 'Individual offer';
  const offer = useAppSelector(state =>
    offerId === undefined ? undefined : getOfferById(offerId)(state),
  );
  const share = () => {
    if (isPage) void sharePage(context);
    else if (offer) void handleIndividualOfferShare(offer, false);
  };
  return (
    <View style={s.aife}>
      <LMShareButton onPress={share} style={isPage && s.mr3} />
      {isPage ? <OffersScreenTooltip /> : null}
    </View>
  );
};
