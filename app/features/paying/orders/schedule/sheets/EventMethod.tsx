/*
 * Shows a payment method as a small image with a text beside it, which is the masked number if
 * there is one and the method's name if not.
 */
import { Image, View } from 'react-native';

import { sentenceCase } from '#/core/helpers/strings';
import { bankIcons } from '#/core/icons/bankIcons';
import { cardImages } from '#/core/icons/cardImages';
import { TindlePayIcon } from '#/core/icons/TindlePayIcon';
import { LMApplePayImage } from '#/core/sharedComponents/buttons/LMApplePayImage';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { PaymentScheduleEvent } from '../../types';

interface Props {
  method: NonNullable<PaymentScheduleEvent['paymentMethod']>;
}

const mark = { width: 26, height: 16 };
const tindleMark = { ...mark, aspectRatio: mark.width / mark.height };

/**
 * The order of the tests matters. Apple Pay is told by its name, only without an issuing bank, and
 * wins over a brand. After the second test a brand or a bank is left, so a method without a brand
 * is a bank here and gets the default bank icon. The brand is also the spoken label.
 */
const MethodImage = ({ method: { issuingBank, name, brand } }: Props) => {
  if (!issuingBank && name === 'Apple Pay') return <LMApplePayImage style={mark} />;
  if (!brand && !issuingBank) return <TindlePayIcon style={tindleMark} />;
  return (
    <Image
      accessibilityLabel={sentenceCase(brand) ?? undefined}
      resizeMode="contain"
      source={brand ? cardImages(brand) : bankIcons('DEFAULT')}
      style={mark}
    />
  );
};

/** What a payment was made with, or a refund went to. */
export const EventMethod = ({ method }: Props) => (
  <View style={[s.flx_row, s.aic]}>
    <MethodImage method={method} />
    <LMText numberOfLines={1} style={[s.f7, s.gray40, s.flx_i, s.ml2]}>
      {method.truncatedNumber ? `•••• ${method.truncatedNumber}` : method.name}
    </LMText>
  </View>
);
