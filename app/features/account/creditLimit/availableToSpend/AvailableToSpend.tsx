import { useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { getStatusBarOffset } from '#/core/helpers/screen';
import { formatMoney } from '#/core/i18n/money';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getAmountToSpend, getPreApprovalError } from '#/features/inStore/preApprovals/selectors';
import { CompactButton } from '../CompactButton';
import { CardHeading } from './CardHeading';
import { CardStrip } from './CardStrip';
import { DisclaimerLine } from './DisclaimerLine';

interface Props {
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Where the card's edge comes to rest. */
  overlapHeight?: number;
  /** Told where a tip on the pay button should point. */
  setTipPosition?: (point: { x: number; y: number }) => void;
  onPressPayButton: () => void;
  isActiveMember?: boolean;
  /** The compact form, for a bottom bar. */
  displayInNav?: boolean;
}

/** Of its font size. */
const FIGURE_WIDTH = 0.55;

/** The amount grows with the phone's text size up to here, as the largest headings do. */
const MAX_AMOUNT_SCALE = 1.25;

/** A long amount takes smaller type, so that it stays whole beside the button. */
const getAmountType = (text: string, room: number) =>
  s[
    (['f1', 'f2', 'f3'] as const).find(step => text.length * sizes[step] * FIGURE_WIDTH <= room) ??
      'f4'
  ];

/** Heads the card tab once the card is in a wallet. */
export const AvailableToSpend = ({
  loading = false,
  style,
  overlapHeight = 0,
  setTipPosition,
  onPressPayButton,
  isActiveMember = false,
  displayInNav = false,
}: Props) => {
  const amountText = useAppSelector(state => formatMoney(getAmountToSpend(state)));
  const hasError = useAppSelector(state => Boolean(getPreApprovalError(state)));
  const [room, setRoom] = useState(Infinity);
  const scale = Math.min(useWindowDimensions().fontScale, MAX_AMOUNT_SCALE);

  const placeTip = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setTipPosition?.({
      x: layout.width / 2 - sizes.ph3,
      y: getStatusBarOffset() + layout.y + 2 * layout.height + 1.25 * sizes.h1,
    });

  const amount = (
    <View style={loading && s.pb1}>
      <LMText
        loading={loading || hasError}
        maxFontSizeMultiplier={displayInNav ? undefined : MAX_AMOUNT_SCALE}
        style={[s.b, displayInNav ? s.f4 : getAmountType(amountText, room / scale)]}
        testID="amount"
      >
        {amountText}
      </LMText>
    </View>
  );
  return (
    <View style={style}>
      {displayInNav ? null : <CardHeading isActiveMember={isActiveMember} />}
      <View style={[s.flx_row, s.aic, displayInNav ? s.pv2 : [s.ph3, s.mt2]]}>
        <View
          onLayout={event => setRoom(event.nativeEvent.layout.width)}
          style={[s.flx_i, s.aifs, s.mr2]}
        >
          {displayInNav ? null : amount}
          <DisclaimerLine isActiveMember={isActiveMember} loading={loading} />
          {displayInNav ? amount : null}
        </View>
        <View onLayout={placeTip}>
          <CompactButton
            I18nId="POS.card.lumoraCard.cardSetup.buttonV2"
            loading={loading}
            onPress={onPressPayButton}
            testID="primaryBtn"
          />
        </View>
      </View>
      {displayInNav ? null : (
        <CardStrip
          isActiveMember={isActiveMember}
          loading={loading}
          overlapHeight={overlapHeight}
        />
      )}
    </View>
  );
};
