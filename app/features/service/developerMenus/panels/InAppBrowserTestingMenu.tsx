import { useState } from 'react';

import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURLWithFlags } from '#/features/service/links/openUrl';
import { Heading, MenuButton, MenuInput } from './pieces';

export const InAppBrowserTestingMenu = () => {
  const [url, setUrl] = useState('');
  const [isShopMode, setIsShopMode] = useState(false);

  const open = () =>
    openLinkingURLWithFlags({
      url,
      isDenyList: false,
      isInAppBrowserEnabled: true,
      logAmplitudeEvents: false,
      storeId: isShopMode ? '1' : undefined,
    });

  return (
    <>
      <Heading>{'Open link in the In App Browser - must include protocol (https://)'}</Heading>
      <MenuInput onChangeText={setUrl} placeholder="URL" value={url} />
      <LMCheckbox
        containerStyle={s.mt3}
        onPress={() => setIsShopMode(!isShopMode)}
        selected={isShopMode}
      >
        <LMText style={s.f6}>Shop Mode (enables favorites and logo)</LMText>
      </LMCheckbox>
      <MenuButton onPress={open}>Open Link</MenuButton>
    </>
  );
};
