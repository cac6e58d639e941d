export type DocumentType = 'PASSPORT' | 'DRIVING_LICENCE';

export interface CaptureConfig {
  sdkToken: string;
  flowSteps: {
    /** The service's own first page. */
    welcome: boolean;
    /** `countryCode` has three letters. */
    captureDocument: { docType: DocumentType; countryCode: string };
  };
}
