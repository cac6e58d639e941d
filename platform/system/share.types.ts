export interface ShareContent {
  title?: string;
  /** For a share by e-mail. */
  subject?: string;
  message?: string;
  url?: string;
  /** As a data address. */
  picture?: string;
}

export interface ShareOutcome {
  /** False when the sheet was dismissed. */
  success: boolean;
  /** The app that was chosen, where the system tells. */
  channel?: string;
}
