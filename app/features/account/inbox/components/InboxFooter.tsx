import { View } from 'react-native';

import { isLargePhone } from '#/core/helpers/screen';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getInboxErrorMessage, getInboxLoadOffset, getIsInboxAllFetched } from '../selectors';

interface Props {
  isEmpty: boolean;
  isLoadingMore: boolean;
  onTryAgain: () => void;
  onLoadMore: () => void;
}

const Failure = ({ I18nId, onPress }: { I18nId: string; onPress: () => void }) => (
  <View style={[s.aic, s.pa3]}>
    <LMErrorText style={s.tc}>{useAppSelector(getInboxErrorMessage)}</LMErrorText>
    <LMButton small I18nId={I18nId} onPress={onPress} />
  </View>
);

const NoMessages = () => (
  <View style={[s.aic, s.pv5, isLargePhone ? s.ph5 : s.ph4]}>
    <LMText I18nId="inbox.notifications.noMessage.title" style={[s.f5, s.b, s.gray40, s.tc]} />
    <LMText I18nId="inbox.notifications.noMessage.subtitle" style={[s.mt2, s.f6, s.gray40, s.tc]} />
  </View>
);

/** What stands under the last message. */
export const InboxFooter = ({ isEmpty, isLoadingMore, onTryAgain, onLoadMore }: Props) => {
  const hasFailed = !!useAppSelector(getInboxErrorMessage);
  const hasPages = useAppSelector(getInboxLoadOffset) !== 0;
  const isAllFetched = useAppSelector(getIsInboxAllFetched);

  if (hasFailed && !hasPages) {
    return <Failure I18nId="inbox.notifications.tryAgain" onPress={onTryAgain} />;
  }
  if (isEmpty) return <NoMessages />;
  if (hasFailed && !isAllFetched) {
    return <Failure I18nId="inbox.notifications.loadMore" onPress={onLoadMore} />;
  }
  return isLoadingMore ? (
    <View style={[s.aic, s.pa3]}>
      <LMActivityIndicator />
    </View>
  ) : null;
};
