/*
 * Sets the limits on attached photos and changes the list without touching the array it was given.
 */
import type { PickedPhoto } from '#/platform/system/photoPicker.types';

export const MAX_PHOTOS = 3;
const MAX_PHOTO_BYTES = 5 * 1024 * 1024;

/** A photo of unknown size counts as too large. */
export const isSmallEnough = ({ fileSize = 0 }: PickedPhoto) =>
  fileSize > 0 && fileSize <= MAX_PHOTO_BYTES;

/**
 * Whatever exceeds the limit is cut from the end, so photos already chosen stay: two and two more
 * give the two and the first new one.
 */
export const addPhotos = (photos: PickedPhoto[], added: PickedPhoto[]) =>
  [...photos, ...added].slice(0, MAX_PHOTOS);

export const removePhoto = (photos: PickedPhoto[], position: number) =>
  photos.filter((_, index) => index !== position);
