import { webView } from '#/test/fakeWebView';
import { startApp } from '#/test/startApp';
import { PaymentReschedulingHelp } from './PaymentReschedulingHelp';

jest.mock('#/platform/pages/webView', () => jest.requireActual('#/test/fakeWebView'));

test.each([
  ['jordan', 'lumora-help'],
  ['emma', 'varnel-uk-help'],
  ['camille', 'varnel-help'],
])("%s reads the help centre of her country's brand", async (name, site) => {
  const app = await startApp(name);
  await app.show(<PaymentReschedulingHelp />);
  expect(webView.props.source).toEqual({ uri: `http://localhost/sites/${site}/` });
});
