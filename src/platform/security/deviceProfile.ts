import { deviceFacts, getHardwareId } from '../device/deviceFacts';

/** What the bank's server recognises a customer's device by. */
export interface DeviceProfile {
  HardwareID: string;
  DeviceModel: string;
  DeviceName: string;
}

export async function collectDeviceProfile(): Promise<DeviceProfile | undefined> {
  try {
    const HardwareID = await getHardwareId();
    return { HardwareID, DeviceModel: deviceFacts.model, DeviceName: deviceFacts.name };
  } catch {
    return undefined;
  }
}
