import { merchant } from '#/test/singleUseCard';
import { startApp } from '#/test/startApp';
import { useConfigSingleUseCard } from './useConfigSingleUseCard';

const CONFIG = 'single_use_cards/merchant/config';

test.each([
  ['answers', 1000, true],
  ['fails', 2000, false],
])('when the config call %s, the upper limit is %d', async (outcome, max, usesOwnName) => {
  const app = await startApp('emma');
  if (outcome === 'fails') app.backEnd.fail(CONFIG, '500');
  const drawn = jest.fn();
  const Browser = () => drawn(useConfigSingleUseCard(merchant));
  await app.show(<Browser />);

  expect(drawn).toHaveBeenLastCalledWith({
    merchantLimit: { min: 15, max, currency: 'GBP' },
    useConsumerNameAsCardHolderName: usesOwnName,
  });
  expect(app.backEnd.callsOf(CONFIG)).toHaveLength(1);
});
