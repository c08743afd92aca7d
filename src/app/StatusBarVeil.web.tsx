import { observer } from 'mobx-react-lite';

/** Browsers show the clock elsewhere. */
export const StatusBarVeil = observer(function StatusBarVeil() {
  return null;
});
