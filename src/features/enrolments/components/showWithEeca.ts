import type { ReactElement } from 'react';
import { showDialog } from '@/components/dialogs/showDialog';
import { EecaController } from '../controllers/EecaController';

/** Shows a sheet around the agreement. What it tells last stays on the page; the system's back answers "closed". */
export async function showWithEeca<Answer>(
  name: string,
  draw: (eeca: EecaController, onAnswer: (answer: Answer | 'closed') => void) => ReactElement,
): Promise<Answer | 'closed'> {
  const eeca = new EecaController();
  const answer = await showDialog<Answer | 'closed'>(close => draw(eeca, close), { name, backAnswer: 'closed' });
  // It went with its page, perhaps at log-out: what it tells is for nobody else.
  if (answer === undefined) return 'closed';
  eeca.moveNoticeToPage();
  return answer;
}
