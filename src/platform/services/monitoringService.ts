/** The bank's performance monitoring. Its vendor's kit comes with the bank's own build; until then it stays quiet. */
export interface MonitoringService {
  start(settings: { key: string; url: string; enabled: boolean }): void;
  /** Requests to these addresses aren't measured. */
  ignoreAddresses(patterns: string[]): void;
}

export const monitoringService: MonitoringService = {
  start() {},
  ignoreAddresses() {},
};
