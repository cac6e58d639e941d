import { AppRegistry, type TurboModule, TurboModuleRegistry } from 'react-native';

import { completePhoneChoice } from '#/platform/device/phoneChoice.web';
import { flagClient } from '#/platform/services/flagClient';
import { flagClient as localFlagClient } from '#/platform/services/flagClient.web';
import { developmentSettings } from './appSettings';

interface SourceCode extends TurboModule {
  getConstants: () => { scriptURL: string };
}

/** What `expo run:ios` and `expo run:android` build starts "main", and has neither settings nor flags for the app. */
AppRegistry.registerRunnable('main', parameters => {
  const { scriptURL } = TurboModuleRegistry.getEnforcing<SourceCode>('SourceCode').getConstants();
  // Android's emulator has a name of its own for this machine.
  const backEnd = `http://${new URL(scriptURL).hostname}:4567/`;
  Object.assign(flagClient, localFlagClient);
  AppRegistry.runApplication('LumoraMobile', {
    ...parameters,
    initialProps: { appSettings: developmentSettings(completePhoneChoice({}), backEnd) },
  });
});
