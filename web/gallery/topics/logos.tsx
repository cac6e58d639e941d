/*
 * Shows logos, pictures and avatars as they look when loaded, and what takes their place when a
 * picture fails. The sample addresses come from the shared pictures module, and BROKEN stands for
 * the failing case. Everything is set by fixed props, so the one thing that changes while the page
 * is open is the loading of the pictures and any animation of the components.
 */
import { View } from 'react-native';

import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMAvatar } from '#/core/sharedComponents/logos/LMAvatar';
import { LMAvatarRow } from '#/core/sharedComponents/logos/LMAvatarRow';
import { LMLoadingImage } from '#/core/sharedComponents/logos/LMLoadingImage';
import { LMLoadingLogo } from '#/core/sharedComponents/logos/LMLoadingLogo';
import { LMLogo } from '#/core/sharedComponents/logos/LMLogo';
import { LMStoreLogo } from '#/core/sharedComponents/logos/LMStoreLogo';
import { SponsoredStoreLogo } from '#/core/sharedComponents/logos/SponsoredStoreLogo';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { BROKEN, LOGO, PHOTO } from '../pictures';
import { Show } from '../Show';

/**
 * The image section is 260 high: two containers of 120 and a margin of 8 make 248, which leaves 12
 * spare. Both pictures fill their container by percentage, so the containers need a height of
 * their own. Only the second passes its own loading indicator. Avatars get either a picture or a
 * label, and the row mixes the two kinds to show them together.
 */
export const Topic = () => (
  <View>
    <Show name="Brand logo" style={{ gap: 12 }}>
      <LMLogo />
      <LMLogo color="#3447C2" style={{ width: 82 }} />
    </Show>
    <Show name="Store logos: tinted, sponsored, broken" style={[s.flx_row, { gap: 12 }]}>
      <LMStoreLogo imageUri={LOGO} storeName="Blocks" />
      <SponsoredStoreLogo imageUri={LOGO} storeName="Blocks" />
      <LMStoreLogo imageUri={BROKEN} storeName="Blocks & Sons" errorContainerStyle={s.flx_i} />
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
