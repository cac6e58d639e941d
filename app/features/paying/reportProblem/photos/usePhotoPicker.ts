/*
 * Gives a function that opens the picker, drops photos of unfit size, warns about them and hands
 * on the rest.
 */
import { t } from '#/core/i18n/I18n';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { useAppDispatch } from '#/core/state/hooks';
import { recordError } from '#/platform/measuring/crashLog';
import { pickPhotos } from '#/platform/system/photoPicker';
import type { PickedPhoto } from '#/platform/system/photoPicker.types';
import { isSmallEnough, MAX_PHOTOS } from './photoList';

/** Opens the photo library, and says what of the choice can't be attached. */
export const usePhotoPicker = (chosenCount: number, onAdd: (photos: PickedPhoto[]) => void) => {
  const dispatch = useAppDispatch();
  const warn = (content: string) => dispatch(showToast({ content, type: 'FAILURE' }));

  const take = (picked: PickedPhoto[]) => {
    const kept = picked.filter(isSmallEnough);
    if (kept.length < picked.length) warn(t('orders.reportProblem.tooLarge'));
    if (kept.length === 0) return;
    // This only warns; the surplus is passed on and cut by addPhotos. With two chosen and three
    // picked, one of them empty, both warnings appear and onAdd gets two photos.
    if (chosenCount + kept.length > MAX_PHOTOS) warn(t('orders.reportProblem.tooMany'));
    onAdd(kept);
  };
  // The second handler takes failures of the picker itself, not errors thrown in `take`.
  return () => void pickPhotos(MAX_PHOTOS).then(take, recordError);
};
