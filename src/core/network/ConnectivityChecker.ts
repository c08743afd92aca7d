import { CrashLog } from '../crash/CrashLog';
import { EnvironmentEndpoints } from '../environment/EnvironmentEndpoints';
import { sendHttp } from './http';

/** For pages where a failed request would confuse somebody who merely has no signal. */
export const ConnectivityChecker = {
  /** Whatever is answered, the network is there. */
  async isConnected(): Promise<boolean> {
    try {
      await sendHttp({ url: `${EnvironmentEndpoints.apiBaseUrl}/robots.txt`, timeoutMs: 5000 });
      return true;
    } catch (error) {
      void CrashLog.recordError('No connection', error);
      return false;
    }
  },
};
