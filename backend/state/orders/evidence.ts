import { randomUUID } from 'node:crypto';

interface Evidence {
  name: string;
  type: string;
  bytes: Buffer;
}

const DELIVERY_SLIP = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 240">
  <rect width="360" height="240" fill="#e3e6ec"/>
  <rect x="24" y="20" width="312" height="200" rx="6" fill="#fff"/>
  <path d="M48 52h120M48 78h190M48 98h150M48 118h170" stroke="#b1b7c2" stroke-width="8" stroke-linecap="round"/>
  <path d="M48 175h110" stroke="#15181f" stroke-width="44" stroke-dasharray="3 2 6 3 2 2 5 4"/>
  <path d="M196 186c14-44 26-40 16-6s20-34 26-14 14-12 22-4 22 2 48-8" fill="none" stroke="#3447c2" stroke-width="2.5" stroke-linecap="round"/>
</svg>`;

export const DELIVERY_SLIP_KEY = 'delivery-slip';

/** The system's browser opens these without a token, so the key of an upload can't be guessed. */
export const evidence = new Map<string, Evidence>([
  [
    DELIVERY_SLIP_KEY,
    { name: 'slip.svg', type: 'image/svg+xml', bytes: Buffer.from(DELIVERY_SLIP) },
  ],
]);

export const keepEvidence = async (file: File) => {
  const key = randomUUID();
  const { name, type } = file;
  evidence.set(key, { name, type, bytes: Buffer.from(await file.arrayBuffer()) });
  return key;
};
