import { sentenceCase } from '#/core/helpers/strings';
import type {
  CarbonOffsetFigures,
  CarbonOffsetProject,
  ProjectsAnswer,
  StatusAnswer,
} from './types';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

const figure = (value: unknown) => (typeof value === 'number' ? value : 0);

export const patchProjectsStateFromResponse = (answer: ProjectsAnswer): CarbonOffsetProject[] =>
  (Array.isArray(answer?.projects) ? answer.projects : []).map(item => ({
    projectId: text(item?.projectId),
    name: text(item?.name),
    type: sentenceCase(text(item?.type)),
    tagline: text(item?.tagline),
    description: text(item?.description),
    photoUrls: Array.isArray(item?.photoUrls) ? item.photoUrls.map(text) : [],
    country: text(item?.country),
    state: text(item?.state),
  }));

export const carbonOffsetStatusFromResponse = (answer: StatusAnswer): CarbonOffsetFigures => ({
  carbonFootprint: figure(answer?.carbonFootprint),
  totalContribution: figure(answer?.totalContribution),
  totalUserContribution: figure(answer?.totalUserContribution),
});
