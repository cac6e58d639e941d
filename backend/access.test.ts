import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { logIn, runBackEnd, type Session } from './runForTests';
import { findByEmail } from './state/consumers';
import { ordersOf } from './state/orders/orders';

const backEnd = runBackEnd();

const outer = ({ accessToken, region }: Session) => [accessToken, region] as const;

test('a consumer sees only what is theirs', async () => {
  const session = await logIn('jordan@mail.test');
  const own = ordersOf(findByEmail('jordan@mail.test')!)[0].id;
  const foreign = ordersOf(findByEmail('code@mail.test')!)[0].id;
  const getOrder = apiEndpoints.doGetOrderRequest(...outer(session));
  await expect(getOrder(own)).resolves.toMatchObject({ id: own });
  await expect(getOrder(foreign)).rejects.toMatchObject({ error: 404 });
});

test('a token is good until it expires or its session ends', async () => {
  const session = await logIn('short@mail.test');
  const getOrders = apiEndpoints.doListOrdersRequest(...outer(session));
  await expect(getOrders()).resolves.toHaveLength(5);

  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 36_000);
  await expect(getOrders()).rejects.toMatchObject({ error: 401 });
  now.mockRestore();

  await apiEndpoints.doLogoutRequest(session.accessToken, session.region);
  await expect(getOrders()).rejects.toMatchObject({ error: 401 });
  await expect(apiEndpoints.doListOrdersRequest(null, session.region)()).rejects.toMatchObject({
    error: 401,
  });
});

test('who does what a refusal asks for gets on', async () => {
  const [region, password] = ['NORTH_AMERICA', 'Rainy-Night-43'] as const;
  const logInWith = (email: string) => apiEndpoints.doLoginRequest(email, password, null, region);
  for (const email of ['locked@mail.test', 'reset@mail.test']) {
    await expect(logIn(email)).rejects.toHaveProperty('json.errorCode');
    await apiEndpoints.doPasswordRequest(email, password, '123456', region);
    await expect(logInWith(email)).resolves.toHaveProperty('accessToken');
  }

  const email = 'challenge@mail.test';
  const checkCode = async (sendBy: 'EMAIL' | 'SMS') => {
    await apiEndpoints.doRequestPasswordRequest(email, sendBy, null, region);
    return apiEndpoints.doPasswordResetTokenCheckRequest(email, '123456', region);
  };
  await expect(checkCode('EMAIL')).resolves.toMatchObject({ status: 'TWO_FACTOR_REQUIRED' });
  await expect(checkCode('SMS')).resolves.toEqual({ status: 'SUCCESS' });

  const session = outer(await logIn('unproven@mail.test'));
  const startEmailChange = apiEndpoints.doUpdateConsumerEmailStart(...session);
  await expect(startEmailChange()).rejects.toMatchObject({ error: 412 });
  const { id: workflowId } = await apiEndpoints.doUpdateConsumerMobileStart(...session)();
  const takeStep = apiEndpoints.doUpdateConsumerVerificationStep(...session);
  const codes = { workflowId, verificationCode: '123456' };
  await takeStep({ ...codes, verificationStep: 'ChangeMobile-VerifyEmail' });
  await takeStep({
    ...codes,
    verificationStep: 'ChangeMobile-SetNewMobile',
    newMobile: '4155558888',
  });
  await takeStep({ ...codes, verificationStep: 'ChangeMobile-VerifyNewMobile' });
  await expect(startEmailChange()).resolves.toHaveProperty('id');
});

test('a sign-up ends with a confirmed profile and an empty account', async () => {
  const email = 'nina@mail.test';
  const { data } = await apiEndpoints.doRegisterRequest(email, 'Sunny-Day-42', '4155557777', 'US');
  const verify = (code: string) => apiEndpoints.doVerifyRequest(data.id, code, 'NORTH_AMERICA');
  await expect(verify('000000')).rejects.toMatchObject({ json: { errorCode: 'invalid_sms_code' } });
  const { accessToken } = (await verify('123456')) as { accessToken: string };

  const session = [accessToken, 'NORTH_AMERICA'] as const;
  const getRecord = () => apiEndpoints.doFetchConsumerRequest(...session)();
  await expect(getRecord()).resolves.toMatchObject({ email, profileConfirmed: false });

  const create = (postcode: string) =>
    apiEndpoints.doCreateConsumerProfileRequest(...session)({
      name: { givenNames: 'Nina', surname: 'North' },
      dob: '1992-03-01',
      address: { line1: '1 Main Street', suburb: 'Austin', state: 'TX', postcode },
    });
  await expect(create('0000')).rejects.toMatchObject({ json: { errorCode: 'postcode_invalid' } });
  await create('73301');
  await expect(getRecord()).resolves.toMatchObject({
    profileConfirmed: true,
    profile: { name: { givenNames: 'Nina' }, address: { postcode: '73301' } },
    orderHistoryPresent: false,
  });
  await expect(apiEndpoints.doListCardsRequest(...session)()).resolves.toEqual([]);
});

test('browsers may send every header of the app and read the date', async () => {
  const asked = 'authorization,content-type,lm-build,mobile-metadata';
  const { headers } = await fetch(`${backEnd.address}/europe/v1/consumers`, {
    method: 'OPTIONS',
    headers: { Origin: 'http://localhost:8081', 'Access-Control-Request-Headers': asked },
  });
  expect(headers.get('access-control-allow-headers')).toBe(asked);
  expect(headers.get('access-control-expose-headers')).toContain('Date');
});
