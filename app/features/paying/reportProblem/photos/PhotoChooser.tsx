/*
 * Lets photos be added and removed under a button that closes once the list is full. The list
 * belongs to the caller: picked photos go out through onAdd, removals through onRemove, and the
 * new list comes back as a prop.
 */
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMSmallHintText } from '#/core/sharedComponents/inputs/LMSmallHintText';
import { s } from '#/core/styles/tachyons';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';
import { MAX_PHOTOS } from './photoList';
import { PhotoRow } from './PhotoRow';
import { usePhotoPicker } from './usePhotoPicker';

interface Props {
  photos: PickedPhoto[];
  /** What stands before each photo's number. */
  labelId: string;
  /**
   * Gets only the newly picked photos, not the whole list.
   */
  onAdd: (photos: PickedPhoto[]) => void;
  /**
   * Gets the position counted from 0, while labels count from 1: removing "#2" passes 1.
   */
  onRemove: (position: number) => void;
}

export const PhotoChooser = ({ photos, labelId, onAdd, onRemove }: Props) => {
  const choose = usePhotoPicker(photos.length, onAdd);
  // A full list also changes the button's text, so that it says why it is disabled.
  const isFull = photos.length >= MAX_PHOTOS;
  return (
    <View>
      <LMButton
        semiRounded
        type="transparent-dark"
        I18nId={isFull ? 'orders.reportProblem.limitReached' : 'orders.reportProblem.choosePhoto'}
        disabled={isFull}
        onPress={choose}
      />
      <LMSmallHintText I18nId="orders.reportProblem.upTo" style={s.tc} />
      {photos.map((photo, index) => (
        <PhotoRow
          key={index}
          photo={photo}
          label={`${t(labelId)}${index + 1}`}
          onRemove={() => onRemove(index)}
        />
      ))}
    </View>
  );
};
