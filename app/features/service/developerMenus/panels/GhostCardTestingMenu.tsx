import AsyncStorage from '@react-native-async-storage/async-storage';
import { useState } from 'react';

import { settings } from '#/core/config/settings';
import {
  SHOWN_HELP_STORAGE_KEY,
  STORES_WITH_SPECIAL_COPY,
} from '#/features/shopping/singleUseCard/constants';
import { openGhostCardBrowser } from '#/features/shopping/singleUseCard/openGhostCardBrowser';
import { tellOutcome } from '../tellOutcome';
import { Heading, MenuButton, MenuInput } from './pieces';
import { ResetTool } from './ResetTool';

const HELP_KEYS = ['', ...STORES_WITH_SPECIAL_COPY].map(slug => SHOWN_HELP_STORAGE_KEY + slug);

const testMerchant = (url: string, shopDirectoryMerchantId: string) => ({
  shopDirectoryMerchantId,
  id: '111111',
  name: 'Test Merchant',
  url,
  logo: `${settings.siteHosts.lumoraFiles}/images/placeholder.svg`,
  enabledAndroid: true,
  enabledIOS: true,
  finalizedOrderDelay: { hours: 24, merchantName: '' },
  productId: '111111',
  productName: '',
});

export const GhostCardTestingMenu = () => {
  const [url, setUrl] = useState('');
  const [merchantId, setMerchantId] = useState('');
  return (
    <>
      <ResetTool
        description="Resets the help bottom sheet so that it will show when opening the ghost card browser for the first time again."
        onPress={() => tellOutcome(AsyncStorage.removeMany(HELP_KEYS), 'Reset help bottom sheet.')}
        title="Reset help bottom sheet"
      />
      <Heading description="Add in Merchant ID to load. Refer to the CMS for the right Merchant ID and URL.">
        Skip to launch merchant site in ghost card browser
      </Heading>
      <MenuInput onChangeText={setUrl} placeholder="URL" value={url} />
      <MenuInput
        onChangeText={setMerchantId}
        placeholder="Merchant ID (e.g. 111111)"
        value={merchantId}
      />
      <MenuButton
        disabled={!url || !merchantId}
        onPress={() => openGhostCardBrowser(testMerchant(url, merchantId))}
      >
        Open Link
      </MenuButton>
    </>
  );
};
