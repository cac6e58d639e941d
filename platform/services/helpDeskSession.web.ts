import { askLocalService } from './localService.web';

interface Session {
  url: string;
  locale: string;
  uuid?: string;
  /** While one of the service's screens is open. */
  closeWindow?: () => void;
}

/** What the app has told the help desk. */
export const session: Session = { url: '', locale: 'en-US' };

/** With a body it is a POST. */
export const askHelpDesk = <Answer>(
  path: string,
  query?: Record<string, string>,
  body?: object,
) => {
  const search = new URLSearchParams({ ...query, locale: session.locale });
  return askLocalService<Answer>(`${session.url}/${path}?${search.toString()}`, {
    headers: { 'Content-Type': 'application/json', 'X-Requester': session.uuid ?? '' },
    ...(body && { method: 'POST', body: JSON.stringify(body) }),
  });
};
