import { DIALLING_CODES } from '#/core/constants/diallingCodes';
import type { CountryCode } from '#/core/constants/regions';

interface Country {
  /** Dialling prefix. */
  short: string;
  /** Flag. */
  icon: string;
}

export const countryCodeMap: Readonly<Record<CountryCode, Country>> = {
  AU: { short: DIALLING_CODES.AU, icon: '🇦🇺' },
  CA: { short: DIALLING_CODES.CA, icon: '🇨🇦' },
  NZ: { short: DIALLING_CODES.NZ, icon: '🇳🇿' },
  US: { short: DIALLING_CODES.US, icon: '🇺🇸' },
  GB: { short: DIALLING_CODES.GB, icon: '🇬🇧' },
  FR: { short: DIALLING_CODES.FR, icon: '🇫🇷' },
  IT: { short: DIALLING_CODES.IT, icon: '🇮🇹' },
  ES: { short: DIALLING_CODES.ES, icon: '🇪🇸' },
};
