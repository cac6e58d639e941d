import { useEffect, useMemo, useState } from 'react';
import { FlatList } from 'react-native';

import { getIsDebugMenuEnabled } from '#/core/featureFlags/selectors';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMSearchBar } from '#/core/sharedComponents/inputs/LMSearchBar';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { showAlert } from '#/platform/system/alert';
import { PullRequestRow } from './PullRequestRow';
import { listPullRequests } from './pullRequests';
import { useCollection } from './useCollection';
import { useRunningUpdate } from './useRunningUpdate';

const PAGE = [s.pa0, s.ph3];

const Builds = () => {
  const { docs, loading, error } = useCollection('codepushPullrequests');
  const currentKey = useRunningUpdate()?.deploymentKey;
  const [search, setSearch] = useState('');
  const pullRequests = useMemo(() => listPullRequests(docs, search), [docs, search]);

  useEffect(() => {
    if (error) showAlert(error.name, error.message);
  }, [error]);

  return (
    <LMLoadingContainer isLoading={loading} style={PAGE}>
      <LMTitleText>Pull Requests</LMTitleText>
      <LMText style={[s.f6, s.gray40, s.mb3]}>Awesomeness powered by Codepush</LMText>
      <LMSearchBar onChangeText={setSearch} placeholderText="Search" />
      <FlatList
        contentContainerStyle={s.pb4}
        data={pullRequests}
        ItemSeparatorComponent={LineSeparator}
        keyboardShouldPersistTaps="handled"
        renderItem={({ item }) => <PullRequestRow currentKey={currentKey} pr={item} />}
      />
    </LMLoadingContainer>
  );
};

/** A pull request's build is code that nobody has approved: however the route is reached, consumers install none. */
export const CodepushList = () =>
  useAppSelector(getIsDebugMenuEnabled) ? (
    <Builds />
  ) : (
    <LMLoadingContainer
      header="Pull Requests"
      style={PAGE}
      subheader="Other builds can be installed only while the debug menu is on."
    />
  );
