/** Gives the drawings the brand whose mark some of them carry. */
import { setSettings } from '#/core/config/settings';
import { developmentSettings } from '#/web/appSettings';

setSettings(developmentSettings({ brand: 'Lumora', region: 'NORTH_AMERICA' }, 'http://localhost/'));
