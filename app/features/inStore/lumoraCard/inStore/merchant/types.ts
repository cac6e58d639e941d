export type OnLocationPressed = (
  latitude: number | undefined,
  longitude: number | undefined,
  merchantName: string | undefined,
  fullAddress: string | undefined,
) => void;
