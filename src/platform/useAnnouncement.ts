import { autorun } from 'mobx';
import { useContext, useEffect } from 'react';
import { announce } from './announce';
import { OnShowContext } from './OnShowContext';

/** A page that opens may begin with an earlier failure, which is gone as soon as it asks anew. */
const settlingMs = 100;

/**
 * Says what has just come, such as a title or a failure, to those who cannot see it, and says it again when people come
 * back to its page. In browsers focus and roles do.
 */
export function useAnnouncement(text: string | undefined) {
  const isOnShow = useContext(OnShowContext);
  useEffect(() => {
    if (!text) return;
    return autorun(() => isOnShow.get() && announce(text), { delay: settlingMs });
  }, [text, isOnShow]);
}
