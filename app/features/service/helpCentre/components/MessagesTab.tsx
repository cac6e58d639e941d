import { FlatList, type ListRenderItem } from 'react-native';

import { ChatIcon } from '#/core/icons/ChatIcon';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { Ticket } from '#/platform/services/helpDesk.types';
import type { useZendeskRequests } from '../content/useZendeskRequests';
import { zendeskClient } from '../zendeskClient';
import { HelpFailure } from './HelpFailure';
import { NothingToList } from './NothingToList';
import { TicketRow } from './TicketRow';

const renderTicket: ListRenderItem<Ticket> = ({ item }) => (
  <TicketRow isRead={zendeskClient.isTicketRead(item)} ticket={item} />
);

const NoMessages = () => (
  <NothingToList icon={<ChatIcon size={40} />} linkId="helpSupport.startConversation">
    <LMText I18nId="helpSupport.emptyMessage" style={s.tc} />
  </NothingToList>
);

export const MessagesTab = ({
  tickets,
  loading,
  hasFailed,
  refresh,
}: ReturnType<typeof useZendeskRequests>) => {
  const empty = hasFailed ? <HelpFailure onRetry={refresh} /> : <NoMessages />;
  return (
    <FlatList
      contentContainerStyle={[s.ph3, s.pb4]}
      data={tickets}
      ItemSeparatorComponent={LineSeparator}
      ListEmptyComponent={loading ? null : empty}
      onRefresh={refresh}
      refreshing={loading}
      renderItem={renderTicket}
      testID="tickets"
    />
  );
};
