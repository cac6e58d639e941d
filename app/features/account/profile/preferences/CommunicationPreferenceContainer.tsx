import { Fragment, useEffect } from 'react';
import { ScrollView } from 'react-native';
import { shallowEqual } from 'react-redux';

import {
  getCommunicationPreferenceEnabled,
  getDisplayPersonalizedAdsOption,
  getInboxNotificationsEnabled,
} from '#/core/featureFlags/selectors';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import type { AppAction } from '#/core/state/actions';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import { s } from '#/core/styles/tachyons';
import * as actions from '#/features/account/consumer/actions';
import * as selectors from '#/features/account/consumer/selectors';
import type { PreferenceSource } from '#/features/account/consumer/types';
import { SwitchRow } from '../components/SwitchRow';
import { LoadFailure } from './LoadFailure';

interface Preference {
  source: PreferenceSource;
  titleId: string;
  descriptionId?: string;
  isOffered: (state: RootState) => boolean;
  isOn: (state: RootState) => boolean;
  change: (isOn: boolean) => AppAction;
}

const PREFERENCES: Preference[] = [
  {
    source: 'channels',
    titleId: 'consumer.communicationSettings.pushNotification.pushNotification',
    descriptionId: 'consumer.communicationSettings.pushNotification.desc',
    isOffered: getCommunicationPreferenceEnabled,
    isOn: selectors.getIsPushNotificationSubscribed,
    change: actions.toggleSubscriptionPushNew,
  },
  {
    source: 'channels',
    titleId: 'consumer.communicationSettings.email',
    isOffered: getCommunicationPreferenceEnabled,
    isOn: selectors.getIsEmailSubscribed,
    change: actions.toggleSubscriptionEmailNew,
  },
  {
    source: 'inbox',
    titleId: 'consumer.communicationSettings.inbox',
    isOffered: getInboxNotificationsEnabled,
    isOn: selectors.getInboxOptin,
    change: actions.toggleInbox,
  },
  {
    source: 'ads',
    titleId: 'consumer.communicationSettings.personalizedAds.personalizedAds',
    descriptionId: 'consumer.communicationSettings.personalizedAds.desc',
    isOffered: getDisplayPersonalizedAdsOption,
    isOn: selectors.getPersonalizedAdsOptin,
    change: actions.togglePersonalizedAds,
  },
];

const LOADS: Record<PreferenceSource, () => AppAction> = {
  channels: actions.fetchSubscriptionStatus,
  inbox: actions.fetchConsumerInboxAction,
  ads: actions.fetchConsumerPersonalizedAdsAction,
};

const PreferenceRow = ({ source, titleId, descriptionId, isOn, change }: Preference) => {
  const dispatch = useAppDispatch();
  const isPosting = useAppSelector(selectors.getIsPosting);
  // Both channels are sent at once: a change of one would overwrite the other with a guess.
  const isUnknown = useAppSelector(selectors.getUnloadedPreferences).includes(source);
  return (
    <SwitchRow
      titleId={titleId}
      descriptionId={descriptionId}
      value={useAppSelector(isOn)}
      disabled={isPosting || isUnknown}
      onChange={value => dispatch(change(value))}
    />
  );
};

export const CommunicationPreferenceContainer = () => {
  const dispatch = useAppDispatch();
  const offered = useAppSelector(
    state => PREFERENCES.filter(({ isOffered }) => isOffered(state)),
    shallowEqual,
  );
  const hasChannels = useAppSelector(getCommunicationPreferenceEnabled);
  const errorMessage = useAppSelector(selectors.getSubscriptionErrorMessage);
  const unloaded = useAppSelector(selectors.getUnloadedPreferences).filter(source =>
    offered.some(preference => preference.source === source),
  );

  useEffect(
    () => () => {
      dispatch(actions.clearConsumerMarketingErrorAction());
    },
    [dispatch],
  );

  const loadAgain = () => {
    dispatch(actions.clearConsumerMarketingErrorAction());
    for (const source of unloaded) dispatch(LOADS[source]());
  };

  return (
    <ScrollView style={[s.flx_i, s.bg_white]} contentContainerStyle={[s.ph3, s.pb5]}>
      <LMTitleText I18nId="consumer.profileTab.communicationSettings" />
      <LMText I18nId="consumer.communicationSettings.desc" style={[s.f5, s.mv3]} />
      <LMDottedLine />
      {hasChannels ? (
        <LMText I18nId="consumer.communicationSettings.disclaimer" style={[s.f5, s.b, s.mt3]} />
      ) : null}
      {offered.map(preference => (
        <Fragment key={preference.titleId}>
          <PreferenceRow {...preference} />
          <LineSeparator />
        </Fragment>
      ))}
      {errorMessage && unloaded.length === 0 ? (
        <LMErrorText style={[s.f6, s.mt3]}>{errorMessage}</LMErrorText>
      ) : null}
      {unloaded.length > 0 ? <LoadFailure message={errorMessage} onRetry={loadAgain} /> : null}
    </ScrollView>
  );
};
