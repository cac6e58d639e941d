import { useMemo } from 'react';

import { getBuildNumber, getUniqueId, getVersion } from '#/core/config/deviceFacts';
import { settings } from '#/core/config/settings';
import { getFeatureFlags } from '#/core/featureFlags/readFlags';
import { getConsumerId } from '#/core/requests/context';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCurrentFirebaseToken } from '#/features/service/device/selectors';
import { entriesByKey } from '../flags/entriesByKey';
import { Fact } from '../panels/pieces';

export const DeviceAndConsumerInfo = () => {
  const { region, countryCode, lumoraCardEligible } = useAppSelector(state => state.consumer);
  const pushToken = useAppSelector(getCurrentFirebaseToken);
  return (
    <>
      <Fact label="Version" value={getVersion()} />
      <Fact label="Build Number" value={getBuildNumber()} />
      <Fact label="Device ID" value={getUniqueId()} />
      <Fact label="Consumer UUID" value={getConsumerId()} />
      <Fact label="App Region" value={settings.defaultRegion} />
      <Fact label="Consumer Region" value={region} />
      <Fact label="Consumer Country Code" value={countryCode} />
      <Fact label="Firebase Token" value={pushToken} />
      <Fact label="lumoraCardEligible" value={lumoraCardEligible ? 'true' : 'false'} />
    </>
  );
};

/** As they were loaded: overrides don't show here. */
export const FlagsPrint = () => {
  const flags = useAppSelector(getFeatureFlags);
  const print = useMemo(
    () => JSON.stringify(Object.fromEntries(entriesByKey(flags)), null, 2),
    [flags],
  );
  return (
    <LMText selectable style={[s.f7, s.gray40]}>
      {print}
    </LMText>
  );
};
