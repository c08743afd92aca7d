import { useEffect } from 'react';
import { useLatestCallback } from '@/core/util/useLatestCallback';
import { AdobeAnalyticsServices, type TrackedPage } from './AdobeAnalyticsServices';

/** Records once that the page has opened: `useTrackedPage('Paperless', { loggedIn: true })`. */
export function useTrackedPage(stateName: string, view?: TrackedPage) {
  const track = useLatestCallback(() => AdobeAnalyticsServices.adobeTrackState(stateName, view));
  useEffect(() => track(), [track]);
}
