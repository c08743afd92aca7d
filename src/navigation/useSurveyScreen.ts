import { AppState } from 'react-native';
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { useOnShow } from './useOnShow';

/** Tells the feedback survey each time the page comes on show, also with the app itself. */
export function useSurveyScreen(name: string) {
  useOnShow(() => {
    const tell = () => FeedbackSurveyBridge.sendSurveyScreenName(name);
    tell();
    const subscription = AppState.addEventListener('change', state => state === 'active' && tell());
    return () => subscription.remove();
  });
}
