/*
 * Help centre redesigns belong to the newest set; the older gets nothing here.
 */
import type { FeatureSets } from './types';

export const helpCentre: FeatureSets = {
  newest: { 'zendesk-redesign-enabled': true, 'zendesk-article-redesign-enabled': true },
};
