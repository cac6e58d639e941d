export type NoticeChannel = 'in-store' | 'loyalty';

/** Something new waits behind a tab. */
export interface InAppNotification {
  channel: NoticeChannel;
  text?: string;
}
