export interface PickedPhoto {
  uri: string;
  fileName: string;
  /** The MIME type. */
  type: string;
  /** In bytes. Not every library tells. */
  fileSize?: number;
  /** In the browser, where a form can't read from the address. */
  file?: Blob;
}
