/*
 * Draws the top of the merchant page: logo, name, an optional notice that only some locations take
 * part, and the action buttons. Layout callbacks measure the name column and the notice, and from
 * these the tooltip learns where the info icon sits. Services mode decides whether the main button
 * books online or pays in store; the website button appears only with a URL.
 */
import { useState } from 'react';
import { type LayoutRectangle, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { SelectLocationsTooltip } from './SelectLocationsTooltip';
import { useSelectLocationsTooltip } from './useSelectLocationsTooltip';
import { useServicesMode } from './useServicesMode';

interface Props {
  storeId: string;
  logo?: string;
  name: string;
  storeUrl?: string;
  hasServices?: boolean;
  selectLocationsOnly?: boolean;
  onWebsitePressed: () => void;
  onPayInStorePressed: () => void;
  onBookOnlinePressed: () => void;
  isLoading: boolean;
}

/**
 * Used both to draw the icon and to find its centre, so the tooltip keeps pointing at it if the
 * size changes.
 */
const INFO_ICON_SIZE = 18;

const logoTile: ViewStyle = { width: 80, height: 80 };
/**
 * Shared by the three buttons. The flexible width lets two buttons split the row and a single one
 * fill it.
 */
const button = { semiRounded: true, style: [s.flx_i, s.ph2, s.pv1, { minHeight: 50 }] };

export const MerchantHeader = ({ name, selectLocationsOnly, isLoading, ...props }: Props) => {
  const isServicesMode = useServicesMode(props.hasServices);
  const tooltip = useSelectLocationsTooltip(props.storeId, selectLocationsOnly);
  // Both rectangles are undefined until the first layout pass. The notice is measured relative to
  // the column and the column relative to its row, which is why their x values can be added.
  const [column, setColumn] = useState<LayoutRectangle>();
  const [notice, setNotice] = useState<LayoutRectangle>();
  // The icon is the last thing in the notice, so its centre lies half an icon left of the notice's
  // right edge. With column.x 112, notice.x 0 and notice.width 150 the anchor is 112 + 0 + 150 - 9
  // = 253. Until both are measured it is 0.
  const anchor = column && notice ? column.x + notice.x + notice.width - INFO_ICON_SIZE / 2 : 0;

  // The tooltip waits until loading ends and sits between the name row and the buttons, so it
  // takes its place in the column there. The info icon opens the bottom sheet with the full
  // explanation, and the store's name goes along as a route parameter for its text.
  return (
    <View>
      <View style={[s.flx_row, s.aic, s.ph3, s.pt2]}>
        <View style={[s.aic, s.jcc, s.bg_gray96, s.br4, s.of_hidden, logoTile]}>
          <LMStoreLogo imageUri={props.logo} size={60} storeName={name} />
        </View>
        <View onLayout={event => setColumn(event.nativeEvent.layout)} style={[s.flx_i, s.ml3]}>
          <LMText accessibilityRole="header" numberOfLines={2} style={[s.b, s.f3]}>
            {name}
          </LMText>
          {selectLocationsOnly ? (
            <View
              onLayout={event => setNotice(event.nativeEvent.layout)}
              style={[s.flx_row, s.aic, s.asfs, s.mt1, { maxWidth: '100%' }]}
            >
              <LMText
                I18nId="POS.card.inStore.merchant.selectLocationsOnly.heading"
                style={[s.f7, s.gray40, s.mr1, { flexShrink: 1 }]}
                testID="selectLocationsOnlyHeading"
              />
              <TouchableOpacity
                accessibilityLabel={t('POS.card.inStore.merchant.selectLocationsOnly.title')}
                accessibilityRole="button"
                hitSlop={HIT_SLOP}
                onPress={() =>
                  NavigationService.navigate('selectLocationsOnlyBottomSheet', { name })
                }
              >
                <InfoIconItalic color={palette.black} size={INFO_ICON_SIZE} />
              </TouchableOpacity>
            </View>
          ) : null}
        </View>
      </View>
      {tooltip.isShown && !isLoading ? (
        <SelectLocationsTooltip anchor={anchor} name={name} onClose={tooltip.close} />
      ) : null}
      <View style={[s.flx_row, s.ph3, s.mt3, { gap: 8 }]}>
        {props.storeUrl ? (
          <LMButton
            {...button}
            I18nId="POS.card.inStore.merchant.website"
            onPress={props.onWebsitePressed}
            testID="websiteBtn"
            type="transparent-dark"
          />
        ) : null}
        {isServicesMode ? (
          <LMButton
            {...button}
            I18nId="POS.card.inStore.merchant.bookOnline"
            onPress={props.onBookOnlinePressed}
            testID="bookOnlineBtn"
            type="primary-dark"
          />
        ) : (
          <LMButton
            {...button}
            I18nId="POS.card.inStore.merchant.payInstore"
            onPress={props.onPayInStorePressed}
            testID="payInstoreBtn"
            type="primary-dark"
          />
        )}
      </View>
    </View>
  );
};
