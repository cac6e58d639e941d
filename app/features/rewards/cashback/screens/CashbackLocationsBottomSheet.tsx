import { useMemo } from 'react';

import { t } from '#/core/i18n/I18n';
import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { ListContainer } from '#/core/sharedComponents/cards/ListContainer';
import { ListContent } from '#/core/sharedComponents/cards/ListContent';
import { LMBottomSheetHeader } from '#/core/sharedComponents/sheets/LMBottomSheetHeader';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import { useSheetRoute } from '#/core/sharedComponents/sheets/useSheetRoute';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { openMapsApp } from '#/features/inStore/locations/openMapsApp';
import { getCashbackLocationsByMerchantId } from '../selectors';

interface Props {
  merchantId: string;
  merchantName: string;
  logParams?: { context?: string };
}

const SNAP_POINTS = ['80%'];

/** A merchant's shops, among those that were found around the consumer. */
export const CashbackLocationsBottomSheet = ({ merchantId, merchantName }: Props) => {
  const { sheetRef, handleClose } = useSheetRoute(undefined);
  const getLocations = useMemo(() => getCashbackLocationsByMerchantId(merchantId), [merchantId]);
  const locations = useAppSelector(getLocations) ?? [];
  return (
    <LMBottomSheetV2
      ref={sheetRef}
      handleComponent={null}
      onClose={handleClose}
      snapPoints={SNAP_POINTS}
    >
      <LMBottomSheetHeader onClosePress={handleClose} style={s.ph0} />
      <LMTitleText
        I18nId="cashback.merchantLocations.title"
        interpolationValues={{ merchantName }}
      />
      <LMBottomSheetScrollView showsVerticalScrollIndicator={false}>
        <ListContainer>
          {locations.map(({ locationId, latitude, longitude, ...location }, index) => (
            <ListContent
              key={locationId}
              description={location.fullAddress}
              leftIcon={<MapMarkerIconFulfilled />}
              onPress={() => openMapsApp(Number(latitude), Number(longitude), merchantName)}
              showLineSeparator={index < locations.length - 1}
              subTitle={
                location.distanceToUser &&
                `${location.distanceToUser} ${t('cashback.merchantLocations.away')}`
              }
              title={location.merchantName}
            />
          ))}
        </ListContainer>
      </LMBottomSheetScrollView>
    </LMBottomSheetV2>
  );
};
