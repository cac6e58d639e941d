import { carbonOffsetStatusFromResponse, patchProjectsStateFromResponse } from './fromResponse';

test('fields of another type give way to their defaults', () => {
  const projects = [{ projectId: 'a', name: 7, type: 'BLUE CARBON', photoUrls: 'a.png' }, null];
  expect(patchProjectsStateFromResponse({ projects })).toMatchObject([
    { projectId: 'a', name: '', type: 'Blue carbon', photoUrls: [], country: '' },
    { projectId: '', type: '' },
  ]);
  expect(patchProjectsStateFromResponse({})).toEqual([]);
  expect(carbonOffsetStatusFromResponse({ carbonFootprint: 1.5, totalContribution: '2' })).toEqual({
    carbonFootprint: 1.5,
    totalContribution: 0,
    totalUserContribution: 0,
  });
});
