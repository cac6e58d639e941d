import type { PickedPhoto } from './photoPicker.types';

const toPhoto = (file: File): PickedPhoto => ({
  uri: URL.createObjectURL(file),
  fileName: file.name,
  type: file.type,
  fileSize: file.size,
  file,
});

/** The browser's file chooser knows no limit but one, and lets other kinds of file be chosen too. */
export const pickPhotos = (selectionLimit: number) =>
  new Promise<PickedPhoto[]>(resolve => {
    const input = Object.assign(document.createElement('input'), {
      type: 'file',
      accept: 'image/*',
      multiple: selectionLimit > 1,
      hidden: true,
    });
    const finish = () => {
      input.remove();
      const images = Array.from(input.files ?? []).filter(({ type }) => type.startsWith('image/'));
      resolve(images.map(toPhoto));
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    document.body.append(input);
    input.click();
  });

export const appendPhoto = (form: FormData, part: string, { file, fileName }: PickedPhoto) => {
  if (file) form.append(part, file, fileName);
};
