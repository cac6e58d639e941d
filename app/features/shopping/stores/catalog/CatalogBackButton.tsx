import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

export const CatalogBackButton = (props: { text?: string; onPress: () => void }) => (
  <LMBackButton {...props} color={palette.black} style={[s.h3, s.asfs, s.pr3]} />
);
