import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Dimensions, type ImageSourcePropType, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DrawnHandle, HandleContent } from '#/core/sharedComponents/sheets/DrawnHandle';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { HERO_HEIGHT, OfferHero } from '#/features/shopping/offers/components/OfferHero';
import { getDealSharingEnabled } from '../selectors';
import { OffersShareButton } from '../sharing/OffersShareButton';
import { OffersBottomSheetTooltip } from './OffersBottomSheetTooltip';

interface Props {
  children?: ReactNode;
  chipText?: string;
  chipType?: 'dark' | 'light';
  /** The program's own picture, for an offer of the program. */
  heroImage?: ImageSourcePropType;
  /** The address of the merchant's picture. */
  merchantImage?: string;
  heroLogo?: ReactNode;
  /** Called once the sheet has closed, however that came. */
  onClosePress?: () => void;
  isNuvraOffer?: boolean;
  /** The offer that the share button shares. */
  offerId?: number;
  /** -1 keeps the sheet closed until it is expanded. */
  index?: number;
  ref?: Ref<SheetHandle>;
}

const WINDOW_HEIGHT = Dimensions.get('window').height;
const TIP_HEIGHT = 64;
const tipPlace = { top: -TIP_HEIGHT, left: sizes.h1, right: sizes.h1 };

/** A sheet under a picture, for one offer. */
export const LoyaltyHeroBottomSheet = ({
  children,
  chipText,
  chipType = 'dark',
  heroImage,
  merchantImage,
  heroLogo,
  onClosePress,
  isNuvraOffer = true,
  offerId,
  index = 0,
  ref,
}: Props) => {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => sheet.current!);
  const [bodyHeight, setBodyHeight] = useState(0);
  // A promotion's coupon has no id, and so no link.
  const canShare = useAppSelector(getDealSharingEnabled) && Boolean(offerId);
  const { top, bottom } = useSafeAreaInsets();

  const ownPicture = isNuvraOffer ? heroImage : undefined;
  const merchantPicture = merchantImage ? { uri: merchantImage } : undefined;
  const hasRoomForTip =
    bodyHeight > 0 && bodyHeight + HERO_HEIGHT + TIP_HEIGHT + top < WINDOW_HEIGHT;
  const maxHeight = Math.min(
    WINDOW_HEIGHT - 200,
    WINDOW_HEIGHT - top - HERO_HEIGHT - Math.max(bottom, sizes.pb3),
  );
  const hero = (
    <View>
      <OfferHero
        picture={ownPicture ?? merchantPicture}
        isPictureDark={!!ownPicture}
        chipText={chipText}
        isChipDark={chipType === 'dark'}
        logo={heroLogo}
        shareButton={
          canShare ? <OffersShareButton context="Individual offer" offerId={offerId} /> : null
        }
        onClose={() => sheet.current?.close()}
      />
      {canShare && hasRoomForTip ? (
        <View style={[s.absolute, tipPlace]}>
          <OffersBottomSheetTooltip />
        </View>
      ) : null}
    </View>
  );
  return (
    <HandleContent value={hero}>
      <LMBottomSheetDynamic
        hasOwnScroll
        ref={sheet}
        index={index}
        enablePanDownToClose
        // The body scrolls; the picture can be dragged.
        enableContentPanningGesture={false}
        handleComponent={DrawnHandle}
        onClose={onClosePress}
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          onLayout={({ nativeEvent }) =>
            setBodyHeight(measured => measured || nativeEvent.layout.height)
          }
          style={[s.bg_white, { maxHeight }]}
          contentContainerStyle={s.ph3}
        >
          {children}
        </ScrollView>
      </LMBottomSheetDynamic>
    </HandleContent>
  );
};
