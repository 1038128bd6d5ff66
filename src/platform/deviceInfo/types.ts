export interface DeviceInfo {
  getUniqueId(): string;
  getBuildNumber(): string;
  /** The name under which the system knows the app, such as "com.quarvel.app". */
  getApplicationId(): string;
  /** The model's identifier, such as "iPad8,1". */
  getDeviceId(): string;
  getSystemVersion(): string;
  getReadableVersion(): string;
  isTablet(): boolean;
  hasNotch(): boolean;
  getIpAddress(): Promise<string>;
  getManufacturer(): Promise<string>;
  getDeviceName(): Promise<string>;
  isEmulator(): Promise<boolean>;
}
