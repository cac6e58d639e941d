/*
 * Draws the payment methods that aren't bank accounts. CardInfo chooses by method: TINDLE_PAY and
 * APPLE_PAY have components of their own, and whatever is left is drawn as a card with its picture
 * and number. Each of them returns a fragment, so the caller has to supply the row that lays the
 * pieces out.
 */
import { Image } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { sentenceCase } from '#/core/helpers/strings';
import { cardImages } from '#/core/icons/cardImages';
import tindleSquare from '#/core/images/payment/paymentTindleSquared.png';
import { LMApplePayButtonManager } from '#/core/sharedComponents/buttons/LMApplePayButtonManager';
import { LMApplePayImage } from '#/core/sharedComponents/buttons/LMApplePayImage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { formatExpiry } from '#/features/paying/cards/formatExpiry';
import type { OrderPaymentMethod } from '../../answers';

interface Props {
  paymentMethod: OrderPaymentMethod;
  /** With a card's expiry, and with the pictures at their own size. */
  isDetailed?: boolean;
}

const mark = { width: 40, height: 24 };
const square = { width: 40, height: 40 };
const halfTheRow = { maxWidth: '50%' } as const;

/**
 * When detailed, the tag is pushed to the right edge and held to half the row; otherwise it fills
 * the space left after the name.
 */
const TindlePayCard = ({ paymentMethod: { tindletag }, isDetailed }: Props) => (
  <>
    <Image aria-hidden source={tindleSquare} style={[s.br3, !isDetailed && square]} />
    <LMText I18nId="cards.tindlePayListItem.tindlePay" style={[s.f5, s.ml3, s.mr2]} />
    <LMText
      numberOfLines={1}
      style={[s.f5, s.gray40, isDetailed ? [s.mlauto, halfTheRow] : s.flx_i]}
    >
      {tindletag}
    </LMText>
  </>
);

/**
 * On iOS the native mark stays 40 by 24 in both modes; elsewhere isDetailed lifts that size. The
 * brand is written only when it is longer than two characters, so VISA gives "Visa 4242" and MC
 * gives just "4242". A null brand is left out too, as undefined > 2 is false.
 */
const ApplePayCard = ({ paymentMethod: { brand = '', truncatedNumber }, isDetailed }: Props) => (
  <>
    {isIOS ? (
      <LMApplePayButtonManager buttonTypeStyle="plainWhiteOutline" style={mark} />
    ) : (
      <LMApplePayImage style={!isDetailed && mark} />
    )}
    <LMText style={[s.f5, s.flx_i, s.ml3]}>
      {brand?.length > 2 ? `${sentenceCase(brand)} ` : null}
      {truncatedNumber}
    </LMText>
  </>
);

/**
 * The expiry needs both isDetailed and a value: "2027-04-30" then reads 04/2027 after the number.
 */
export const CardInfo = (props: Props) => {
  const { method, brand, truncatedNumber, expiry } = props.paymentMethod;
  const { isDetailed } = props;
  if (method === 'TINDLE_PAY') return <TindlePayCard {...props} />;
  if (method === 'APPLE_PAY') return <ApplePayCard {...props} />;
  return (
    <>
      <Image
        accessibilityLabel={sentenceCase(brand) ?? undefined}
        resizeMode="contain"
        source={cardImages(brand)}
        style={!isDetailed && mark}
      />
      <LMText style={[s.f5, s.ml3, isDetailed && s.b]}>•••• {truncatedNumber}</LMText>
      {isDetailed && expiry ? (
        <LMText style={[s.f5, s.gray40, s.ml3]}>{formatExpiry(expiry)}</LMText>
      ) : null}
    </>
  );
};
