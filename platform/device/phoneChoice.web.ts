import type { CountryCode, Region } from '#/core/constants/regions';

export type FlagSetName = 'newest' | 'older' | 'trials' | 'defaults';

interface Market {
  brand: 'Lumora' | 'Varnel';
  region: Region;
  languages: string[];
}

/** Which phone the browser plays: chosen on the page around it or by a journey, kept in the browser. */
export interface PhoneChoice extends Market {
  /** Gives brand, region and languages, where they aren't named. */
  country: CountryCode;
  system: 'android' | 'ios';
  flagSet: FlagSetName;
  /** The shop is open without a log-in. */
  guest: boolean;
  small: boolean;
  /** An iPhone's wallet holds no card yet. */
  emptyWallet?: boolean;
  /** What its settings say of the app's use of the position; "off" is for all apps. Refused unless named. */
  location?: 'ask' | 'allowed' | 'refused' | 'off';
  /** An Android phone's own wallet is Samsung Pay. */
  samsungPay?: boolean;
  /** The phone can't pay at a till. */
  noContactless?: boolean;
}

export const PHONE_CHOICE_KEY = 'webShell:phone';

const MARKETS: Record<CountryCode, Market> = {
  US: { brand: 'Lumora', region: 'NORTH_AMERICA', languages: ['en-US'] },
  CA: { brand: 'Lumora', region: 'NORTH_AMERICA', languages: ['fr-CA'] },
  AU: { brand: 'Lumora', region: 'OCEANIA', languages: ['en-AU'] },
  NZ: { brand: 'Lumora', region: 'OCEANIA', languages: ['en-NZ'] },
  GB: { brand: 'Varnel', region: 'EUROPE', languages: ['en-GB'] },
  FR: { brand: 'Varnel', region: 'EUROPE', languages: ['fr-FR'] },
  IT: { brand: 'Varnel', region: 'EUROPE', languages: ['it-IT'] },
  ES: { brand: 'Varnel', region: 'EUROPE', languages: ['es-ES'] },
};

export const completePhoneChoice = (chosen: Partial<PhoneChoice>): PhoneChoice => ({
  country: 'US',
  system: 'android',
  flagSet: 'newest',
  guest: false,
  small: false,
  ...MARKETS[chosen.country ?? 'US'],
  ...chosen,
});

export const readPhoneChoice = (): PhoneChoice => {
  try {
    return completePhoneChoice(JSON.parse(localStorage.getItem(PHONE_CHOICE_KEY) ?? '{}'));
  } catch {
    return completePhoneChoice({});
  }
};

export const playsIPhone = () => readPhoneChoice().system === 'ios';

export const getScreenSize = ({ small }: Partial<PhoneChoice>) =>
  small ? { width: 320, height: 568 } : { width: 390, height: 844 };
