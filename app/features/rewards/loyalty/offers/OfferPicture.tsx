import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { s } from '#/core/styles/tachyons';

interface Props {
  url: string;
  borderRadius: number;
}

/** Fills a card down to the round corners of its panel, which would let it show through. */
export const OfferPicture = ({ url, borderRadius }: Props) =>
  url ? (
    <LMLoadingImage
      source={{ uri: url }}
      resizeMode="cover"
      accessible={false}
      containerStyle={[s.absolute_fill, { bottom: borderRadius }]}
      style={[
        s.w_100,
        s.h_100,
        { borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
      ]}
    />
  ) : null;
