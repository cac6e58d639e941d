import { fireEvent, screen } from '@testing-library/react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { startApp } from '#/test/startApp';
import { getPassportCountryCode } from '../selectors';
import { CountrySearch } from './CountrySearch';
import { DriverLicenceHelp } from './help/DriverLicenceHelp';

test('the country search looks anywhere in a name, and takes the first choice only', async () => {
  const app = await startApp('papers-au');
  NavigationService.navigate('countrySearch');
  await app.show(<CountrySearch />);
  const search = (text: string) =>
    fireEvent.changeText(screen.getByLabelText('Search Country'), text);

  search('Atlantis');
  screen.getByText('No results found');
  search(' LAND ');
  expect(screen.queryByText('Australia')).toBeNull();
  fireEvent.press(screen.getByText('New Zealand'));
  fireEvent.press(screen.getByText('Ireland'));
  await app.pass(1000);
  expect(getPassportCountryCode(app.getState())).toBe('NZ');
  expect(app.navigator.current()).toBe('auIdCheck');
});

test.each([
  ['VIC', ['Front', 'Back']],
  ['QLD', ['Front']],
  ['WA', ['Front']],
  ['constructor', []],
])('the help for %s shows %j', async (stateCode, sides) => {
  const flags = { 'au-id-dl-card-number': { dlCardNumberSupportedStateList: ['VIC', 'QLD'] } };
  const app = await startApp('olivia', { flags });
  await app.show(<DriverLicenceHelp stateCode={stateCode} />);
  const shown = screen.queryAllByLabelText(/specimen/).map(({ props }) => props.accessibilityLabel);
  expect(shown.map(label => label.split(' ')[0])).toEqual(sides);
});
