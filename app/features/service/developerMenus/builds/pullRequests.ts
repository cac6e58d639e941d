import { asText } from '#/core/helpers/foreignValues';
import type { StoredDocument } from '#/platform/services/documentStore.types';

export interface PullRequest {
  /** Its number. */
  id: string;
  pullrequestTitle: string;
  iosCodepushDeploymentKey?: string;
  androidCodepushDeploymentKey?: string;
}

const numberOf = ({ id }: PullRequest) => Number(id) || 0;

/** Those that match the search, the newest first. */
export const listPullRequests = (docs: StoredDocument[], search: string) =>
  docs
    .map((doc): PullRequest => ({
      id: doc.id,
      pullrequestTitle: asText(doc.pullrequestTitle) ?? '',
      iosCodepushDeploymentKey: asText(doc.iosCodepushDeploymentKey),
      androidCodepushDeploymentKey: asText(doc.androidCodepushDeploymentKey),
    }))
    .filter(
      ({ id, pullrequestTitle }) =>
        id.includes(search) || pullrequestTitle.toLowerCase().includes(search.toLowerCase()),
    )
    .toSorted((a, b) => numberOf(b) - numberOf(a));
