import { toText } from '../records/conversions';
import type { JsonObject } from '../records/json';
import { Box } from '../storage/Box';

/** What the fraud check gets to know about the device. */
export interface DevicePayloadRecord {
  jsc: string;
  hdim: string;
}

/** The device data of the last start: collecting it takes a while, and the first requests do not wait. */
export const DeviceDataStore = {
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
