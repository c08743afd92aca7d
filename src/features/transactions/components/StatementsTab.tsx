import { observer } from 'mobx-react-lite';

/** The statements by year, below the head of the page. */
export const StatementsTab = observer(function StatementsTab() {
  return null;
});
