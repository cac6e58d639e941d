/** Messages asked for at a time. */
export const INBOX_PAGE_SIZE = 20;
