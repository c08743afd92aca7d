import { AppNativeChannel } from '@/platform/AppNativeChannel';
import { CrashLog } from '../crash/CrashLog';
import { toText } from '../records/conversions';
import { isJsonObject, type JsonObject } from '../records/json';
import { Box } from '../storage/Box';

/** What the fraud check gets to know about the device. */
interface DevicePayloadRecord {
  jsc: string;
  hdim: string;
}

/** The device data of the last start: collecting it takes a while, and the first requests do not wait. */
const DeviceDataStore = {
  get payloadRecord(): DevicePayloadRecord {
    const payload = Box.open('sentiqBox').get<JsonObject>('sentiqPayload');
    // The fraud check knows "null" as "nothing collected yet".
    return { jsc: toText(payload?.data) ?? 'null', hdim: '' };
  },

  savePayload(payload: JsonObject) {
    Box.open('sentiqBox').set('sentiqPayload', payload);
  },
};

/** Adds the device data to the body of a request that the fraud check looks at. */
export const addEventData = <B extends object>(body: B) => ({ ...body, eventData: DeviceDataStore.payloadRecord });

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
