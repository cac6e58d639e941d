/*
 * Draws the catalog's back button in black with a fixed style, taking only text and press handler.
 */
import { LMBackButton } from '../../sharedComponents/buttons/LMBackButton';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

export const CatalogBackButton = (props: { text?: string; onPress: () => void }) => (
  <LMBackButton {...props} color={palette.black} style={[s.h3, s.asfs, s.pr3]} />
);
