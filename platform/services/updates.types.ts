export type UpdateStatus =
  | 'UP_TO_DATE'
  | 'INSTALLING_UPDATE'
  | 'UPDATE_INSTALLED'
  | 'UNKNOWN_ERROR'
  | (string & {});

export interface UpdateMetadata {
  label: string;
  deploymentKey?: string;
}
