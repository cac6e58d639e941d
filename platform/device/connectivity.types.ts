/** What the platform tells of the connection. */
export interface ConnectivityRecord {
  isConnected?: boolean | null;
  type?: string;
  details?: {
    isConnectionExpensive?: boolean;
    ssid?: string | null;
    ipAddress?: string | null;
    carrier?: string | null;
    cellularGeneration?: string | null;
    strength?: number | null;
  } | null;
}
