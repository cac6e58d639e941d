import type { Region } from '../app/constants/regions';

/** Which phone the frame shows: chosen beside it, kept in the browser. */
export interface PhoneChoice {
  brand: 'Lumora' | 'Varnel';
  region: Region;
  languages: string[];
}

const KEY = 'webShell:phone';

const DEFAULT: PhoneChoice = { brand: 'Lumora', region: 'NORTH_AMERICA', languages: ['en-US'] };

export const readPhoneChoice = (): PhoneChoice => {
  try {
    return { ...DEFAULT, ...JSON.parse(localStorage.getItem(KEY) ?? '{}') };
  } catch {
    return DEFAULT;
  }
};
