import { type RefObject, useCallback, useEffect, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { isShortPhone } from '#/core/helpers/screen';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetBackHeader } from '#/core/sharedComponents/sheets/LMBottomSheetBackHeader';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { s } from '#/core/styles/tachyons';
import { GhostCardHelpMoreInfo } from '../../GhostCardHelpMoreInfo';
import type { GhostCardMerchant } from '../../merchant';
import { shouldShowHelpOnMount } from '../../shouldShowHelpOnMount';
import { MerchantLogo } from '../controls/MerchantLogo';
import { GhostCardHelpCarousel } from './GhostCardHelpCarousel';

/** Dragged sideways, the pictures move, not the sheet. */
const VERTICAL_DRAG: [number, number] = [-10, 10];

/** What the status bar, the sheet's head and its button leave no room for. */
const AROUND_MORE_INFO = 310;

interface Props {
  merchant: GhostCardMerchant;
  ref: RefObject<SheetHandle | null>;
}

export const GhostCardHelpBottomSheet = ({ merchant, ref }: Props) => {
  const { height } = useWindowDimensions();
  const [opensAtStart, setOpensAtStart] = useState<boolean>();
  const [showsMoreInfo, setShowsMoreInfo] = useState(false);
  const [playing, setPlaying] = useState(false);

  const { name } = merchant;
  useEffect(() => {
    void shouldShowHelpOnMount({ name }).then(shows => setOpensAtStart(did => did || shows));
  }, [name]);

  const onChange = useCallback((stop: number) => {
    setPlaying(stop >= 0);
    if (stop < 0) setShowsMoreInfo(false);
  }, []);

  const renderHandle = useCallback(
    () =>
      showsMoreInfo ? (
        <LMBottomSheetBackHeader onBackPress={() => setShowsMoreInfo(false)} />
      ) : (
        <View style={isShortPhone ? s.pt3 : s.pt4} />
      ),
    [showsMoreInfo],
  );

  // A sheet that is still being laid out would miss the command to open.
  if (opensAtStart === undefined) return null;

  return (
    <LMBottomSheetDynamic
      ref={ref}
      index={opensAtStart ? 0 : -1}
      enablePanDownToClose
      enableContentPanningGesture={!showsMoreInfo}
      activeOffsetY={VERTICAL_DRAG}
      handleComponent={renderHandle}
      onChange={onChange}
    >
      <View style={[s.flx_row, s.aic, s.ph3, s.mb3]}>
        <MerchantLogo merchant={merchant} size={isShortPhone ? 48 : 64} />
        <LMMarkupText
          accessibilityRole="header"
          style={[s.flx_i, s.ml3, isShortPhone ? s.f5 : s.f4]}
        >
          {t('ghostCard.help.title', { merchantName: name })}
        </LMMarkupText>
      </View>
      {showsMoreInfo ? (
        <ScrollView
          // With large text the sheet scrolls too, and Android would move that alone.
          nestedScrollEnabled
          style={[s.mb2, { maxHeight: height - AROUND_MORE_INFO }]}
          contentContainerStyle={s.ph3}
        >
          <GhostCardHelpMoreInfo merchant={merchant} />
        </ScrollView>
      ) : (
        <GhostCardHelpCarousel merchant={merchant} playing={playing} />
      )}
      <View style={s.ph3}>
        <LMButton
          semiRounded
          I18nId="ghostCard.help.gotItButton"
          onPress={() => ref.current?.close()}
        />
        {showsMoreInfo ? null : (
          <View style={[s.aic, s.mt3]}>
            <LMBlueLink
              I18nId="ghostCard.help.moreInformation"
              onPress={() => setShowsMoreInfo(true)}
            />
          </View>
        )}
      </View>
    </LMBottomSheetDynamic>
  );
};
