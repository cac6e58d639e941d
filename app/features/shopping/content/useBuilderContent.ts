import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { environment } from '#/core/config/environment';
import { settings } from '#/core/config/settings';
import { isRecord } from '#/core/helpers/foreignValues';
import { platformName } from '#/core/helpers/platform';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { getCurrentLocale } from '#/core/requests/context';
import { FORCE_LOCAL_BUILDER } from '#/core/requests/servers';
import { sendInTime } from '#/core/requests/timeout';
import { getBuildNumber, getBundleId, getVersion } from '#/platform/device/deviceInfo';
import { captureException } from '#/platform/measuring/crashReporting';
import { fetchAllEntries } from '#/platform/services/contentService';
import type { ContentEntry } from './types';

const LIMIT = 1000;

interface Options {
  model: string;
  /** Which of the results. */
  item?: number;
  userAttributes?: Record<string, string>;
  onContentFetched?: (entry: ContentEntry) => void;
  onContentFetchError?: (error: unknown) => void;
}

const getAppFacts = () => ({
  locale: getCurrentLocale() ?? '',
  appPlatformOS: platformName,
  appPlatformVersion: String(Platform.Version ?? ''),
  appVersion: getVersion(),
  appMajorVersion: getVersion().split('.').slice(0, 2).join('.'),
  appBuild: getBuildNumber(),
  appBundleIdentifier: getBundleId(),
});

const getApiKey = () => (FORCE_LOCAL_BUILDER ? environment : settings).builderApiKey ?? '';

/** The sections of a page show results of one query: while it runs, it isn't sent again. */
const running = new Map<string, ReturnType<typeof fetchAllEntries>>();

const fetchOnce = (...[host, query]: Parameters<typeof fetchAllEntries>) => {
  const key = JSON.stringify([host, query]);
  const call =
    running.get(key) ??
    sendInTime(signal => fetchAllEntries(host, query, signal)).finally(() => running.delete(key));
  running.set(key, call);
  return call;
};

const hasData = (entry: unknown): entry is ContentEntry => isRecord(entry) && isRecord(entry.data);

/** The entry, once there is one, and whether the first query still runs. */
export const useBuilderContent = ({ model, item = 0, userAttributes, ...listeners }: Options) => {
  const [content, setContent] = useState<ContentEntry>();
  const [isLoading, setIsLoading] = useState(true);
  const tellEntry = useEffectEvent((entry: ContentEntry) => listeners.onContentFetched?.(entry));
  const tellError = useEffectEvent((error: unknown) => listeners.onContentFetchError?.(error));

  // As text, so that they are compared by value.
  const attributes = JSON.stringify({ ...getAppFacts(), ...userAttributes });

  useEffect(() => {
    let isCurrent = true;
    const query = { model, userAttributes: JSON.parse(attributes), limit: LIMIT };
    const load = async () => {
      try {
        const { results } = await fetchOnce(settings.contentHost, {
          ...query,
          apiKey: getApiKey(),
        });
        const entry = results[item];
        if (isCurrent && hasData(entry)) {
          setContent(entry);
          tellEntry(entry);
        }
      } catch (error) {
        captureException(error, { extra: { builderQueryData: query } });
        if (isCurrent) tellError(error);
      }
      if (isCurrent) setIsLoading(false);
    };
    void load();
    return () => {
      isCurrent = false;
    };
  }, [model, item, attributes]);

  return [content, isLoading] as const;
};
