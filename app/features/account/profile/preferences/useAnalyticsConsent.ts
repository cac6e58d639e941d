import { useEffect, useState } from 'react';

import { amplitudeClient } from '#/core/analytics/facade';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import useLumoraRequest from '#/core/requests/useLumoraRequest';

interface Move {
  to: boolean;
  /** The record that had been loaded by then. */
  after: unknown;
}

/** Whether the consumer allows analytics. Only the back-end keeps the choice. */
export const useAnalyticsConsent = () => {
  const load = useLumoraRequest(apiEndpoints.getDataAnalyticsPreferences, []);
  const save = useLumoraRequest(apiEndpoints.updateDataAnalyticsPreferences, [false, true], {
    defer: true,
  });
  const [move, setMove] = useState<Move>();
  const { data: record, trigger: reload } = load;
  const hasSaveFailed = Boolean(save.error);

  // A choice whose answer was lost may have been taken all the same.
  useEffect(() => {
    if (hasSaveFailed) reload();
  }, [hasSaveFailed, reload]);

  const getIsAllowed = () => {
    if (record && record !== move?.after) return record.analyticsAllowed;
    if (!move) return false;
    return hasSaveFailed ? !move.to : move.to;
  };

  const change = (analyticsValue: boolean) => {
    setMove({ to: analyticsValue, after: record });
    amplitudeClient.logEventWithProps('Privacy screen - Update analytics - Clicked', {
      analyticsValue,
    });
    save.trigger([analyticsValue, true]);
  };

  const isAllowed = getIsAllowed();
  return {
    isAllowed,
    // Two requests under way could land in the wrong order.
    canChange: Boolean(record) && !save.loading,
    hasLoadFailed: Boolean(load.error),
    hasSaveFailed: hasSaveFailed && !load.error && isAllowed !== move?.to,
    change,
    reload: () => reload(),
  };
};
