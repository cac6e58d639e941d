import { LMLoadingImage } from '../../sharedComponents/logos/LMLoadingImage';
import { s } from '../../styles/tachyons';

interface Props {
  url: string;
  borderRadius: number;
}

/** Fills a card, whose panel covers the lower half of it. */
export const OfferPicture = ({ url, borderRadius }: Props) =>
  url ? (
    <LMLoadingImage
      source={{ uri: url }}
      resizeMode="cover"
      accessible={false}
      containerStyle={s.absolute_fill}
      style={[s.w_100, s.h_100, { borderRadius }]}
    />
  ) : null;
