import { View } from 'react-native';

import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { DrawnHandle, HandleContent } from '#/core/sharedComponents/sheets/DrawnHandle';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetTitleHeader } from '#/core/sharedComponents/sheets/LMBottomSheetTitleHeader';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { getIsAlreadyActive } from '../offers/offerRules';
import {
  getChannelsText,
  getMissingPointsToActivateOfferRedesignCopy,
  getNumberOfOffersToActivateRedesignCopy,
  getTimeRemainingText,
} from '../offers/offerTexts';
import type { LoyaltyOffer } from '../types';
import { getOfferButtons } from './offerButtonRules';
import { OfferError } from './OfferError';
import { OfferSheetButtons } from './OfferSheetButtons';
import { OfferSmallPrint } from './OfferSmallPrint';
import { type OfferSheetProps, useLoyaltyOfferSheet } from './useLoyaltyOfferSheet';

const OfferRow = ({ offer }: { offer: LoyaltyOffer }) => {
  const { headlineTitle, headlineText, description, merchantShopLogoUrl: logo } = offer;
  const end = getIsAlreadyActive(offer) ? offer.expirationDate : offer.endDate;
  const details = [getTimeRemainingText(end), getChannelsText(offer.channels)];
  return (
    <View style={[s.flx_row, s.aic]}>
      {logo ? (
        <View style={[s.bg_gray94, s.br3, s.pa2, s.mr3]}>
          <LMStoreLogo imageUri={logo} storeName={offer.merchantName} size={50} />
        </View>
      ) : null}
      <View style={s.flx_i}>
        {headlineTitle && headlineText ? (
          <LMText style={s.f5}>
            <LMText semibold style={s.f5}>
              {headlineTitle}
            </LMText>
            {` ${headlineText}`}
          </LMText>
        ) : (
          <LMText semibold style={s.f5}>
            {description}
          </LMText>
        )}
        <LMText style={[s.f7, s.gray50, s.mt1]}>{details.filter(Boolean).join(' • ')}</LMText>
      </View>
    </View>
  );
};

export const OfferSheetFirstDesign = (props: OfferSheetProps) => {
  const { offer } = props;
  const sheet = useLoyaltyOfferSheet(props, false);
  const { situation, isBusy, errorMessage, sheetRef } = sheet;

  const getTitle = () => {
    if (situation.isActivated || sheet.isFree) return '';
    if (situation.isUnlocked) return getNumberOfOffersToActivateRedesignCopy(sheet.offersLeft);
    const { pointsEarnedTowardNextOffer: earned, totalPointsForNextOffer: needed } = offer;
    return getMissingPointsToActivateOfferRedesignCopy(earned, needed);
  };
  const dismiss = () => {
    sheetRef.current?.close();
    sheet.logDismissal();
  };
  return (
    <HandleContent value={<LMBottomSheetTitleHeader title={getTitle()} onClosePress={dismiss} />}>
      <LMBottomSheetDynamic
        ref={sheetRef}
        enablePanDownToClose
        handleComponent={DrawnHandle}
        onClose={sheet.handleClose}
      >
        <View style={s.ph3} testID="loyaltyOfferBottomSheet">
          <OfferRow offer={offer} />
          <OfferError message={errorMessage} />
          <OfferSheetButtons
            buttons={getOfferButtons(false, situation)}
            offer={offer}
            isBusy={isBusy}
            actions={sheet.actions}
          />
          <OfferSmallPrint offer={offer} />
        </View>
      </LMBottomSheetDynamic>
    </HandleContent>
  );
};
