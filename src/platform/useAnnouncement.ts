import { reaction } from 'mobx';
import { useContext, useEffect } from 'react';
import { announce } from './announce';
import { OnShowContext } from './OnShowContext';

/**
 * Says what has just come, such as a title or a failure, to those who cannot see it, and says it again when people come
 * back to its page. In browsers focus and roles do.
 */
export function useAnnouncement(text: string | undefined) {
  const isOnShow = useContext(OnShowContext);
  useEffect(() => {
    if (!text) return;
    return reaction(isOnShow, isNow => isNow && announce(text), { fireImmediately: true });
  }, [text, isOnShow]);
}
