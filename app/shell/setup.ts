import { LogBox } from 'react-native';

import { initCrashReporting } from '../../platform/measuring/crashReporting';
import { SessionNames, startTrace, traceFetch } from '../analytics/tracing';
import { environment } from '../config/environment';
import { tachyonsSetup } from '../styles/tachyons';
import { App } from './App';
import { dropExpectedFailures } from './expectedFailures';

/** What the platform calls for the root component, when the native shell starts the root view. */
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
