import { useEffect, useEffectEvent } from 'react';
import { AdobeAnalyticsServices, type PageView } from './AdobeAnalyticsServices';

/** Records once that the page has opened: `useTrackedPage('Paperless', { loggedIn: true })`. */
export function useTrackedPage(stateName: string, view?: PageView) {
  const track = useEffectEvent(() => AdobeAnalyticsServices.adobeTrackState(stateName, view));
  useEffect(() => track(), []);
}
