import { requireOptionalNativeModule } from 'expo';
import { channelError, type NativeHost, NativeHostError } from './nativeHostTypes';

interface AppNativeHost {
  call(channel: string, args: unknown[]): Promise<unknown>;
  addListener(event: 'message', handler: (message: { channel: string; args: unknown[] }) => void): { remove(): void };
}

const module = requireOptionalNativeModule<AppNativeHost>('AppNativeHost');

export const deviceNativeHost: NativeHost = {
  async call(channel, args) {
    if (!module) throw channelError(channel);
    return module.call(channel, args).catch(error => {
      throw new NativeHostError(String(error?.code), String(error?.message));
    });
  },
  listen(channel, handler) {
    const subscription = module?.addListener('message', message => {
      if (message.channel === channel) handler(message.args);
    });
    return () => subscription?.remove();
  },
};
