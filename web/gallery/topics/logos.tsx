import { View } from 'react-native';

import { LMAvatar } from '../../../app/sharedComponents/logos/LMAvatar';
import { LMAvatarRow } from '../../../app/sharedComponents/logos/LMAvatarRow';
import { LMLoadingImage } from '../../../app/sharedComponents/logos/LMLoadingImage';
import { LMLoadingLogo } from '../../../app/sharedComponents/logos/LMLoadingLogo';
import { LMLogo } from '../../../app/sharedComponents/logos/LMLogo';
import { LMStoreLogo } from '../../../app/sharedComponents/logos/LMStoreLogo';
import { SponsoredStoreLogo } from '../../../app/sharedComponents/logos/SponsoredStoreLogo';
import { LMActivityIndicator } from '../../../app/sharedComponents/buttons/LMActivityIndicator';
import { s } from '../../../app/sharedComponents/styles/tachyons';
import { LMText } from '../../../app/sharedComponents/text/LMText';
import { Show } from '../Show';

const picture = (color: string, shape: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40" width="400" height="400"><path fill="${color}" d="${shape}"/></svg>`,
  )}`;

const LOGO = picture('#C22E3C', 'M4 4h14v14H4zM22 22h14v14H22zM22 4h14v14H22z');
const PHOTO = picture('#E9A23B', 'M0 0h40v40H0z');
const BROKEN = 'http://localhost:1/none.png';

export const Topic = () => (
  <View>
    <Show name="Brand logo" style={{ gap: 12 }}>
      <LMLogo />
      <LMLogo color="#3447C2" style={{ width: 82 }} />
    </Show>
    <Show name="Store logos: tinted, sponsored, broken" style={[s.flx_row, { gap: 12 }]}>
      <LMStoreLogo imageUri={LOGO} storeName="Blocks" />
      <SponsoredStoreLogo imageUri={LOGO} storeName="Blocks" />
      <LMStoreLogo imageUri={BROKEN} storeName="Blocks & Sons" />
    </Show>
    <Show name="Images: shaded with words, broken" style={{ height: 260 }}>
      <LMLoadingImage
        showGradient
        source={{ uri: PHOTO }}
        containerStyle={{ height: 120, marginBottom: 8 }}
        style={[s.w_100, s.h_100, s.br3]}
      />
      <LMLoadingImage
        source={{ uri: BROKEN }}
        containerStyle={{ height: 120 }}
        style={[s.w_100, s.h_100]}
        renderLoadingIndicator={() => <LMActivityIndicator />}
      />
    </Show>
    <Show name="Avatars" style={[s.flx_row, s.aic, { gap: 12 }]}>
      <LMAvatar size={56} imageUrl={PHOTO} />
      <LMAvatar size={40} label="AB" style={s.bg_accessory1} />
      <LMAvatarRow
        avatars={[
          { id: 1, size: 40, label: 'A', style: s.bg_accessory1 },
          { id: 2, size: 40, label: 'B', style: s.bg_primary },
          { id: 3, size: 40, imageUrl: PHOTO },
        ]}
      />
    </Show>
    <Show name="Loading logo: alone, coloured, over words" style={[s.flx_row, s.aic]}>
      <LMLoadingLogo />
      <LMLoadingLogo color="#3447C2" />
      <LMLoadingLogo color="#C22E3C">
        <LMText>Twenty letters here.</LMText>
      </LMLoadingLogo>
    </Show>
  </View>
);
