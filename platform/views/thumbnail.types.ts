export interface ThumbnailProps {
  uri: string;
  /** It is square, and shows the whole picture. */
  size: number;
  onError?: () => void;
}
