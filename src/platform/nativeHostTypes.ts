/**
 * The one door to everything that lives on the native side of the app: identity, bot protection, device data,
 * token encryption, analytics, consent, monitoring, session replay, crash reports.
 * Channels are named `<service>.<method>`, such as `OktaServiceApi.authorization`.
 */
export interface NativeHost {
  call(channel: string, args: unknown[]): Promise<unknown>;
  /** Listens to messages from the native side; the result stops listening. */
  listen(channel: string, handler: (args: unknown[]) => unknown): () => void;
}

/** What a native service answers instead of a result. */
export class NativeHostError extends Error {
  override name = 'NativeHostError';

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** The native side did not answer at all. */
export const channelError = (channel: string) =>
  new NativeHostError('channel-error', `Unable to establish connection on channel: "${channel}".`);

/** The native side answered with nothing where a value is needed. */
export const nullError = () =>
  new NativeHostError('null-error', 'Host platform returned null value for non-null return value.');
