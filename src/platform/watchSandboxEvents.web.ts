/** Hears everything that the sandbox says at this address, also after it has started again. */
export function watchSandboxEvents(address: string, tell: (event: string) => void) {
  new EventSource(address).onmessage = ({ data }) => tell(data);
}
