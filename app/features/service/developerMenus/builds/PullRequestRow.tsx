import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { recordError, setCrashAttribute } from '#/platform/measuring/crashLog';
import { installBuild } from '#/platform/services/updates';
import type { UpdateStatus } from '#/platform/services/updates.types';
import type { PullRequest } from './pullRequests';

const CRASH_ATTRIBUTES: Partial<Record<UpdateStatus, string>> = {
  INSTALLING_UPDATE: 'Codepush installing update',
  UPDATE_INSTALLED: 'Codepush installed completed',
  UNKNOWN_ERROR: 'Codepush install error',
};

interface Props {
  pr: PullRequest;
  /** Of the build that is running. */
  currentKey?: string;
}

export const PullRequestRow = ({ pr, currentKey }: Props) => {
  const [installing, setInstalling] = useState(false);
  const key = isIOS ? pr.iosCodepushDeploymentKey : pr.androidCodepushDeploymentKey;
  const isActive = !!key && key === currentKey;

  const noteStatus = (status: UpdateStatus) => {
    const attribute = CRASH_ATTRIBUTES[status];
    if (attribute) setCrashAttribute(attribute, pr.pullrequestTitle);
  };
  const install = () => {
    if (!key) return;
    installBuild(key, noteStatus).catch(recordError);
    setInstalling(true);
  };

  return (
    <View style={[s.flx_row, s.aic, s.pv3]} testID={`pullRequest-${pr.id}`}>
      <View style={[s.flx_i, s.mr3]}>
        <LMText style={[s.f7, s.b]}>{`#${pr.id}`}</LMText>
        <LMText style={s.f6}>{pr.pullrequestTitle}</LMText>
      </View>
      <View style={[styles.action, installing && s.aic]}>
        {installing ? (
          <LMActivityIndicator style={styles.spinner} />
        ) : (
          <LMButton disabled={isActive || !key} onPress={install} semiRounded small>
            {isActive ? 'Active' : 'Install'}
          </LMButton>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({ action: { minWidth: 88 }, spinner: { width: 24 } });
