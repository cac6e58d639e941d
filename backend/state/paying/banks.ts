interface FoundAccount {
  fingerprint: string;
  name: string;
  numberMask: string;
  /** Only checking accounts can be linked. */
  validAccount: boolean;
  linkedOtherConsumers: boolean;
}

export interface Bank {
  name: string;
  url: string;
  /** A PNG in base64. */
  logo?: string;
  accounts: FoundAccount[];
}

const checking = (name: string, numberMask: string): FoundAccount => ({
  fingerprint: `fingerprint-${numberMask}`,
  name,
  numberMask,
  validAccount: true,
  linkedOtherConsumers: false,
});

const savings = (name: string, numberMask: string) => ({
  ...checking(name, numberMask),
  validAccount: false,
});

/** What each bank shows after its log-in, by the public token that the browser's linking dialog hands out. */
export const BANKS = new Map<string, Bank>([
  [
    'bayside',
    {
      name: 'Bayside Bank',
      url: 'https://bayside-bank.example',
      accounts: [
        checking('Premier Checking', '6789'),
        checking('Everyday Checking', '1122'),
        { ...checking('Joint Checking', '3344'), linkedOtherConsumers: true },
        checking('Bills Checking', '7788'),
        savings('High-Yield Savings', '5566'),
        savings('Holiday Savings', '9900'),
      ],
    },
  ],
  [
    'harbor',
    {
      name: 'Harbor Credit Union',
      url: 'https://harbor-cu.example',
      logo: 'iVBORw0KGgoAAAANSUhEUgAAAGAAAABgAgMAAACf9p+rAAAACVBMVEX///8SboL///9Ro5tDAAAAAXRSTlMAQObYZgAAAWlJREFUeNrNlksWgyAMRcvAJbAfl+AAHbAE9+MSHJhVlgLhk/DssaMysOdwzYdXTPJ6fV3TGtYC9gfErHnNAlgGDhhIE1uBAwa9ydSCNrG1W8BT62vqwQI8VV9GgnnsqfqyEjgQogRBwGgwj2NzdKuBuwfrOo5uRmC+A9MILHfAjoBrwEbxZz8Z8Es7nRET58uA6ApPT3QkYIqn+O5O0TDkG4GPO2FrIwGO4GkLvjydewbxGP4KO8HoCO62Mx0kAfrE/DxDAgJcMbGUUgVbCrnnQ0Rg8yGOaHhVTRLwaad4KmCg4nfQqduCXt0G9Oq65n/q1M1Aq8tAqctAqctAqVuBUDcDra77U3WnsbpLAUJdvldKXQZK3SVfaqUu33albgVC3Tl9alpd/gaVuvw5S3XdXQF4Xkue1ytY+n6oorAgwxL+vBvgxgJbEWxesN3hBglbKmzCuG3DRg9HAzxMwPEDDyxwxMFDkVxvpZqRfFDfLFIAAAAASUVORK5CYII=',
      accounts: [checking('Member Checking', '2048'), checking('Student Checking', '4096')],
    },
  ],
  [
    'empty',
    {
      name: 'Pinecrest Savings',
      url: 'https://pinecrest.example',
      accounts: [savings('Money Market', '7310')],
    },
  ],
]);
