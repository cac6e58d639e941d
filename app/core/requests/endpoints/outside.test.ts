/*
 * Checks what leaves for the event back-end, the ad service and the sponsored searches: the exact
 * address, the body and the absence of a token. Each test has answerEveryCall stand in for the
 * network, runs an endpoint and then reads the last recorded call. Addresses are compared as whole
 * strings, so a change in the order of pairs or in their encoding fails here.
 */
import { answerEveryCall } from '#/test/hosts';
import { outsideEndpoints } from './outside';

test('the device-tracking event names the advertising id as the platform does', async () => {
  const backEnd = answerEveryCall();
  // The ten inner arguments are positional and nearly all strings, so the compiler would not
  // notice two of them swapped. Distinct values make a swap visible in the body below.
  await outsideEndpoints.doPostPaidChannelEvent()(
    'idfa',
    'device',
    'click',
    'consumer',
    '10.0.0.1',
    'iOS',
    'Phone',
    'iOS',
    '18',
    '1700000000000',
  );

  const { request, headers, body } = backEnd.lastCall();
  // The "au" comes from the region in the settings, which the endpoint takes no argument for.
  expect(request).toBe('POST https://events.test/au/v1/event');
  expect(headers.has('authorization')).toBe(false);
  // IDFA and IDFV appear because isIOS holds in this test run; the 'iOS' arguments are merely
  // copied into the body.
  expect(body).toEqual({
    event: 'USER_DEVICE_TRACKING',
    IDFA: 'idfa',
    IDFV: 'device',
    click_id: 'click',
    user_id: 'consumer',
    ip: '10.0.0.1',
    platform: 'iOS',
    device: 'Phone',
    os_name: 'iOS',
    os_version: '18',
    event_time: '1700000000000',
  });
});

/**
 * The name holds spaces and an ampersand to show the encoding, and the items can be empty objects
 * because just their number is sent.
 */
const order = {
  id: 99,
  orderAmount: { amount: '12.50', currency: 'AUD' },
  merchantInfo: { name: 'Bread & Co' },
  orderItems: [{}, {}],
};
const activity = 'https://ads.test/ddm/activity/src=1234567';

test.each([
  {
    ping: () => outsideEndpoints.floodlightAppSignUp('AU', 'idfa'),
    url: `${activity};type=auuyk0;cat=flood004;dc_lat=0;dc_rdid=idfa;tag_for_child_directed_treatment=0;tfua=;npa=;ord=1;num=1?`,
  },
  {
    // A null id turns dc_lat to 1 and is written out as the text "null", while the country gives
    // an empty type that still keeps its place.
    ping: () => outsideEndpoints.floodlightAppLogin('US', null),
    url: `${activity};type=;cat=flood009;dc_lat=1;dc_rdid=null;tag_for_child_directed_treatment=0;tfua=;npa=;ord=1;num=1?`,
  },
  {
    ping: () => outsideEndpoints.floodlightPurchase('NZ', null, order),
    url: `${activity};type=nz-sa0;cat=flood00;qty=1;cost=12.50;u1=;u4=AUD;u5=Bread%20%26%20Co;u6=2;dc_lat=1;dc_rdid=null;tag_for_child_directed_treatment=0;tfua=0;npa=;ord=99?`,
  },
  {
    // An order without any fields must still give a full address, with 0 or an empty value in each
    // order pair.
    ping: () => outsideEndpoints.floodlightPurchase('NZ', null, {}),
    url: `${activity};type=nz-sa0;cat=flood00;qty=1;cost=0;u1=;u4=0;u5=;u6=0;dc_lat=1;dc_rdid=null;tag_for_child_directed_treatment=0;tfua=0;npa=;ord=0?`,
  },
])('ad pings tell nothing but their address: $url', async ({ ping, url }) => {
  // The answer here is plain text and not an object; the awaited ping would fail the test if it
  // rejected on that.
  const backEnd = answerEveryCall('GIF89a');
  await ping();
  const { request, headers } = backEnd.lastCall();
  expect(request).toBe(`GET ${url}`);
  expect([...headers.keys()]).toEqual([]);
});

// These answers come back as the body itself, with no wrapper around it. Queries are passed raw,
// so 'a & b' has to arrive as a%20%26%20b.
test.each([
  {
    search: () => outsideEndpoints.doSponsoredSearchRequest('a & b', 3, 'searchbox', 'UA/1', 'r'),
    url: 'https://search.test/is?&partner=partner&qt=a%20%26%20b&sub1=searchbox&ua=UA%2F1&rfr=r&results-ps=3&v=1.0',
  },
  {
    search: () =>
      outsideEndpoints.doSponsoredBiddingSearchRequest('a & b', 3, 'searchbox', 'UA/1', 'r', 7),
    url: 'https://affiliate.test/sponsoredsearch?query=a%20%26%20b&partner=partner&sub1=searchbox&ua=UA%2F1&rfr=r&results-ps=3&placementId=7',
  },
  {
    search: () => outsideEndpoints.doSponsoredProductSearchRequest('shoes', 3, 7),
    url: 'https://products.test/services/catalog/v1/api/product?&apiKey=key&publisherId=123456&placementId=7&keyword=shoes&offersOnly=true&results=3&format=json',
  },
  {
    search: () => outsideEndpoints.doSponsoredSearchAdvertiserRequest(),
    url: 'https://affiliate.test/sponsoredsearch/advertisers',
  },
])('sponsored searches send no token: $url', async ({ search, url }) => {
  const backEnd = answerEveryCall({ stores: [] });
  await expect(search()).resolves.toEqual({ stores: [] });
  expect(backEnd.lastCall().request).toBe(`GET ${url}`);
  expect(backEnd.lastCall().headers.has('authorization')).toBe(false);
});
