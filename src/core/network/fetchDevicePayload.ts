import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { CrashLog } from '../crash/CrashLog';
import { toText } from '../records/conversions';
import { isJsonObject } from '../records/json';
import { DeviceDataStore } from './DeviceDataStore';

/** Collects the device data anew; started with the app and not waited for. */
export async function fetchDevicePayload(): Promise<void> {
  try {
    await keepPayload(await AppNativeChannel.sentiqPayload());
  } catch (error) {
    await CrashLog.recordError('Sentiq methodChannel Failed', error);
  }
}

async function keepPayload(reply: unknown) {
  if (reply === null) await CrashLog.recordError('Unable to get payload data', 'Sentiq methodChannel date null');
  if (!isJsonObject(reply)) return;
  const { hasCompleted, errorMessage, data } = reply;
  const isEmpty = !toText(data);
  DeviceDataStore.savePayload({
    hasCompleted: isEmpty ? false : (hasCompleted ?? ''),
    errorMessage: errorMessage ?? '',
    data: data ?? '',
  });
  if (isEmpty) {
    await CrashLog.recordError('Sentiq Payload is Empty', 'Sentiq MethodChannel returns Empty Payload');
  }
}
