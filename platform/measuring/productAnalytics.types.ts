export interface ProductAnalytics {
  init(key: string): void;
  logEvent(name: string, properties?: Record<string, unknown>): void;
  setUserId(id: string): void;
  setUserProperties(properties: Record<string, unknown>): void;
}
