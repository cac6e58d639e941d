/**
 * The analytics calls that the device's and the browser's modules share; none reports a result.
 */
export interface AppAnalytics {
  setCollectionEnabled(enabled: boolean): void;
  logEvent(name: string, parameters?: Record<string, unknown>): void;
  logScreenView(parameters: { screen_name: string; screen_class: string }): void;
  setUserId(id: string): void;
  setUserProperty(name: string, value: string): void;
}
