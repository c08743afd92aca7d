import { reaction } from 'mobx';
import { useContext, useEffect } from 'react';
import { AppState } from 'react-native';
import { FeedbackSurveyBridge } from '@/analytics/FeedbackSurveyBridge';
import { topPage } from './PageTree';
import { router } from './Router';
import { PageContext } from './useSystemBack';

/** Tells the feedback survey each time the page comes on show, also with the app itself. */
export function useSurveyScreen(name: string) {
  const page = useContext(PageContext);
  useEffect(() => {
    const isOnShow = () => topPage(router.tree) === page;
    const tell = () => isOnShow() && FeedbackSurveyBridge.sendSurveyScreenName(name);
    const stopFollowing = reaction(isOnShow, tell, { fireImmediately: true });
    const subscription = AppState.addEventListener('change', state => state === 'active' && tell());
    return () => {
      stopFollowing();
      subscription.remove();
    };
  }, [name, page]);
}
