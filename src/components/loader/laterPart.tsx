import { observer } from 'mobx-react-lite';
import { type ComponentType, useEffect, useState } from 'react';

type LaterParts = typeof import('@/later');

/**
 * For what the first page shows to few people: its code comes with the other pages, and nothing is in its place until
 * then.
 *
 *     const AlertBanner = laterPart(parts => parts.AlertBanner);
 */
export function laterPart<Props extends object>(choose: (parts: LaterParts) => ComponentType<Props>) {
  return observer(function LaterPart(props: Props) {
    const [Part, setPart] = useState<ComponentType<Props>>();
    useEffect(() => {
      import('@/later').then(
        parts => setPart(() => choose(parts)),
        () => undefined,
      );
    }, []);
    return Part ? <Part {...props} /> : null;
  });
}
