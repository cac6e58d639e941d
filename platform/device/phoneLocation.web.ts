import type { CountryCode } from '#/core/constants/regions';
import { showAlert } from '../system/alert.web';
import { readPhoneChoice } from './phoneChoice.web';

const ANSWER_KEY = 'webShell:locationAnswer';

/** The played phone stands near the middle of the town of its country's seeded consumers. */
const POSITIONS: Record<CountryCode, [latitude: number, longitude: number]> = {
  US: [37.7793, -122.4131],
  CA: [45.5058, -73.5721],
  AU: [-33.8731, 151.2065],
  NZ: [-36.8523, 174.7658],
  GB: [51.5115, -0.1232],
  FR: [48.8607, 2.3471],
  IT: [45.4668, 9.1841],
  ES: [40.4203, -3.6996],
};

/** Absent until the consumer has been asked. */
export const readLocationAnswer = () => {
  const { location = 'refused' } = readPhoneChoice();
  if (location === 'ask') return localStorage.getItem(ANSWER_KEY) ?? undefined;
  return location === 'refused' ? 'refused' : 'allowed';
};

let question: Promise<void> | undefined;

const showQuestion = () =>
  new Promise<void>(resolve => {
    const answering = (answer: string) => () => {
      localStorage.setItem(ANSWER_KEY, answer);
      question = undefined;
      resolve();
    };
    showAlert(`Allow ${readPhoneChoice().brand} to use this phone's location?`, undefined, [
      { text: 'Allow', onPress: answering('allowed') },
      { text: "Don't allow", style: 'cancel', onPress: answering('refused') },
    ]);
  });

/** The system asks once, however many callers wait for it. */
export const askForLocation = async () => {
  if (!readLocationAnswer()) await (question ??= showQuestion());
  return readLocationAnswer() === 'allowed';
};

export const canReadPosition = () =>
  readLocationAnswer() === 'allowed' && readPhoneChoice().location !== 'off';

export const readPosition = () => {
  if (!canReadPosition()) throw new Error('No position');
  const [latitude, longitude] = POSITIONS[readPhoneChoice().country];
  return { latitude, longitude };
};
