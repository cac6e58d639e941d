import type { ComponentType } from 'react';
import { View } from 'react-native';

import { captureError } from '#/core/errors/captureError';
import { getIsDebugMenuEnabled } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { toggleKestroInAppDebug } from '#/core/requests/kestro/debugMode';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { clearAppStorage } from '#/platform/device/appStorage';
import { recordError } from '#/platform/measuring/crashLog';
import { requestPushPermission } from '#/platform/services/pushMessaging';
import { restartApp } from '#/platform/services/updates';
import { showAlert } from '#/platform/system/alert';
import { DeepLinkingTest } from './linkTester/DeepLinkingTest';
import { CreditCheckTestingMenu } from './panels/CreditCheckTestingMenu';
import { FavoritesLoginSettingsTesting } from './panels/FavoritesLoginSettingsTesting';
import { GhostCardTestingMenu } from './panels/GhostCardTestingMenu';
import { InAppBrowserTestingMenu } from './panels/InAppBrowserTestingMenu';
import { LocaleTestingMenu } from './panels/LocaleTestingMenu';
import { LoyaltyTestingMenu } from './panels/LoyaltyTestingMenu';
import { LumoraCardTestingMenu } from './panels/LumoraCardTestingMenu';
import { MembershipTestingMenu } from './panels/MembershipTestingMenu';
import { OrdersLoginSettingsTesting } from './panels/OrdersLoginSettingsTesting';
import { MenuButton } from './panels/pieces';
import { ShipmentTrackingTestingMenu } from './panels/ShipmentTrackingTestingMenu';
import { CollapsibleSection } from './secretMenu/CollapsibleSection';
import { CrashTools } from './secretMenu/CrashTools';
import { DeviceAndConsumerInfo, FlagsPrint } from './secretMenu/facts';
import { UpdateStatus } from './secretMenu/UpdateStatus';

const PANELS: [title: string, Panel: ComponentType][] = [
  ['Crash Reporting', CrashTools],
  ['Deep Linking', DeepLinkingTest],
  ['Change Locale', LocaleTestingMenu],
  ['Favorites Testing Helpers', FavoritesLoginSettingsTesting],
  ['In-App Browser Testing Helpers', InAppBrowserTestingMenu],
  ['Orders Testing Helpers', OrdersLoginSettingsTesting],
  ['Ghost Card Testing Helpers', GhostCardTestingMenu],
  ['Credit Check Testing Helpers', CreditCheckTestingMenu],
  ['Shipment Tracking Testing Helpers', ShipmentTrackingTestingMenu],
  ['Loyalty Testing Helpers', LoyaltyTestingMenu],
  ['Membership Testing Helpers', MembershipTestingMenu],
  ['Lumora Card Testing Helpers', LumoraCardTestingMenu],
];

const clearStorage = () => void clearAppStorage().then(restartApp, recordError);

const askForPush = () => void requestPushPermission().catch(recordError);

const reportTestError = () => {
  captureError({
    name: 'Manually Created Error',
    error: new Error('Dev Secret Menu Error Created'),
    extraData: { test: 'dev-test' },
  });
  showAlert('Sentry Error Sent!');
};

export const ShowMeTheSecrets = () => {
  const isDebugMenuEnabled = useAppSelector(getIsDebugMenuEnabled);
  return (
    <View style={s.pb5}>
      <LMHeader style={s.mb2}>Show me the secrets</LMHeader>
      <CollapsibleSection title="Device & Consumer Info">
        <DeviceAndConsumerInfo />
      </CollapsibleSection>
      <CollapsibleSection title="Feature Flags JSON">
        <FlagsPrint />
      </CollapsibleSection>
      <MenuButton onPress={() => NavigationService.navigate('debugFeatureFlags')}>
        Override Feature Flags
      </MenuButton>
      {isDebugMenuEnabled ? (
        <CollapsibleSection title="Code Push">
          <UpdateStatus />
        </CollapsibleSection>
      ) : null}
      {PANELS.map(([title, Panel]) => (
        <CollapsibleSection key={title} title={title}>
          <Panel />
        </CollapsibleSection>
      ))}
      <MenuButton onPress={toggleKestroInAppDebug}>Toggle In App Kestro</MenuButton>
      {isDebugMenuEnabled ? (
        <MenuButton onPress={clearStorage}>Clear storage and restart</MenuButton>
      ) : null}
      <MenuButton onPress={() => NavigationService.navigate('customGPSLocation')}>
        Custom GPS location
      </MenuButton>
      <MenuButton onPress={askForPush}>{"Prompt iOS Push if haven't"}</MenuButton>
      <MenuButton onPress={reportTestError}>Create Sentry Error</MenuButton>
    </View>
  );
};
