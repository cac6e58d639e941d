import * as sheets from '#/platform/paying/walletSheets.web';

type Answer = Awaited<ReturnType<typeof sheets.askToAddCard>>;

/** Stands for whoever holds the phone while its wallet's sheet is up. They add the card, unless told otherwise. */
export const playWallet = () => {
  /** Each time that the wallet opened to pay: its name, and the card's last four digits. */
  const shown: [wallet: string, lastFour?: string][] = [];
  const asked = jest.spyOn(sheets, 'askToAddCard').mockClear().mockResolvedValue('phone');
  jest.spyOn(sheets, 'showWallet').mockImplementation(async (...opened) => void shown.push(opened));
  return {
    shown,
    asked: () => asked.mock.calls,
    answer: (answer: Answer | Promise<Answer>) => asked.mockImplementation(async () => answer),
  };
};
