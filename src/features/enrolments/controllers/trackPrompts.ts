import type { ActionDetails } from '@/analytics/ActionDetails';
import { AdobeAnalyticsServices } from '@/analytics/AdobeAnalyticsServices';
import { session } from '@/core/session/Session';

export const eecaPromptName = 'Updated EECA Prompt';
export const paperlessPromptName = 'Enroll in Paperless Prompt';

/** The agreement can be read before sign-in, too. */
export const trackEeca = (action: string, details?: ActionDetails) =>
  AdobeAnalyticsServices.adobeTrackAction(eecaPromptName, action, { loggedIn: session.isOpen, ...details });

export const trackPaperlessPrompt = (action: string) =>
  AdobeAnalyticsServices.adobeTrackAction(paperlessPromptName, action, { loggedIn: true });
