import { LogBox } from 'react-native';

import { SessionNames, startTrace, traceFetch } from '#/core/analytics/tracing';
import { environment } from '#/core/config/environment';
import { tachyonsSetup } from '#/core/styles/tachyons';
import { initCrashReporting } from '#/platform/measuring/crashReporting';
import { App } from './App';
import { dropExpectedFailures } from './expectedFailures';

/** Runs once, when the native shell starts the first root view. Gives the root component. */
export const setup = () => {
  startTrace({ name: SessionNames.appStart.appLoading });

  const { isDev, isTest, logBoxIgnored } = environment;
  initCrashReporting({
    dsn: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
    enableAutoSessionTracking: true,
    enableOutOfMemoryTracking: false,
    environment: isDev ? 'testing' : 'production',
    tracesSampleRate: isDev ? 1 : 0.001,
    enableAutoPerformanceTracking: false,
    beforeSend: dropExpectedFailures,
  });
  traceFetch();

  if (isDev) LogBox.ignoreLogs(['Battery state', 'CodePushDownloadProgress']);
  if (isTest || logBoxIgnored) LogBox.ignoreAllLogs();

  tachyonsSetup();
  return App;
};
