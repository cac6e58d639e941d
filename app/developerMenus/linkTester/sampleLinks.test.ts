import { startSagas } from '../../../test/sagaStore';
import { setFlags } from '../../featureFlags/actions';
import { isDeepLink } from '../../links/deepLinkHelpers';
import '../../navigators/routes';
import { SAMPLE_LINKS } from './sampleLinks';

// The route table calls that page "membership-management".
const WITHOUT_A_ROUTE = ['Membership - Manage Membership'];

test('the internal samples are links of the app', () => {
  startSagas().dispatch(setFlags({ 'ghost-card-stores': { enabled: true } }));
  const strays = SAMPLE_LINKS.filter(({ internal }) => !isDeepLink(internal));
  expect(strays.map(({ label }) => label)).toEqual(WITHOUT_A_ROUTE);
});
