import { useEffect } from 'react';
import { announce } from './announce';

/** Says what has just come, such as a title or a failure, to those who cannot see it. In browsers focus and roles do. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
