/*
 * Shows one picked photo with its thumbnail, label, size and a link to remove it. The link's
 * accessibility label includes the photo's label, which tells the rows apart for a screen reader.
 */
import { filesize } from 'filesize';
import { Image, View } from 'react-native';

import { dayjs } from '#/core/i18n/dayjs';
import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';

interface Props {
  photo: PickedPhoto;
  label: string;
  onRemove: () => void;
}

const THUMBNAIL = { width: 64, height: 64 };

/**
 * French writes octets, so its unit signs replace the usual ones.
 */
const OCTETS = { B: 'o', KB: 'Ko', MB: 'Mo' };

/** In 1024s, as the limit is counted. */
const readableSize = (bytes = 0) => {
  // The test by prefix takes in regional forms such as fr-ca. The jedec standard divides by 1024
  // but writes KB and MB: 1,572,864 bytes give 1.5 MB. An unknown size is shown as 0.
  const locale = dayjs.locale();
  const symbols = locale.startsWith('fr') ? OCTETS : {};
  return filesize(bytes, { standard: 'jedec', round: 1, locale, symbols });
};

export const PhotoRow = ({ photo, label, onRemove }: Props) => (
  <View style={[s.flx_row, s.aic, s.mt3]} testID="photoRow">
    <Image source={{ uri: photo.uri }} style={[THUMBNAIL, s.br3, s.bg_gray94]} />
    <View style={[s.flx_i, s.mh3]}>
      <LMText style={[s.f6, s.b]}>{label}</LMText>
      <LMText style={[s.f7, s.gray40]}>{readableSize(photo.fileSize)}</LMText>
    </View>
    <LMBlueLink
      I18nId="orders.reportProblem.remove"
      accessibilityRole="button"
      accessibilityLabel={`${t('orders.reportProblem.remove')} ${label}`}
      onPress={onRemove}
    />
  </View>
);
