import dayjs from 'dayjs';
import 'dayjs/locale/en-au';
import enCA from 'dayjs/locale/en-ca';
import 'dayjs/locale/en-gb';
import 'dayjs/locale/en-nz';
import 'dayjs/locale/es';
import fr from 'dayjs/locale/fr';
import frCA from 'dayjs/locale/fr-ca';
import 'dayjs/locale/it';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import duration from 'dayjs/plugin/duration';
import localizedFormat from 'dayjs/plugin/localizedFormat';
import relativeTime from 'dayjs/plugin/relativeTime';
import timezone from 'dayjs/plugin/timezone';
import utc from 'dayjs/plugin/utc';

dayjs.extend(utc);
dayjs.extend(timezone);
dayjs.extend(advancedFormat);
dayjs.extend(customParseFormat);
dayjs.extend(localizedFormat);
dayjs.extend(relativeTime);
dayjs.extend(duration);

// The library's Canadian English writes "5 March" where every other English writes "5th March".
dayjs.locale({ ...enCA, ordinal: dayjs.Ls.en.ordinal }, undefined, true);
// Its Canadian French writes "1 mars" where French writes "1er mars".
dayjs.locale({ ...frCA, ordinal: fr.ordinal }, undefined, true);
// All of these are ordinals of days. Instalments are counted by `ordinal.ts`.

/** The date library with its extensions and the names of every locale's months and days. */
export { dayjs };
