import { showDialog } from '../dialogs/showDialog';
import { type ToolTip, ToolTipPage } from './ToolTipPage';

/** Explains something in a bubble that a tap anywhere closes; the promise settles when it has gone. */
export async function showToolTip(toolTip: ToolTip) {
  const close = 'close';
  await showDialog(answer => <ToolTipPage {...toolTip} onClose={() => answer(close)} />, {
    name: 'Tool Tip',
    backAnswer: close,
  });
}
