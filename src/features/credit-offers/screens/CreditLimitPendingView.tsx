/*
 * Confirms that a limit request is being looked into and offers one way on. The page holds no
 * state: it fills the placeholders of its description, shows it, and sends both the button and the
 * system's back action to the same function.
 */
import { observer } from 'mobx-react-lite';
import { useTrackedPage } from '@/analytics/useTrackedPage';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { ContentPlaceholders } from '@/content/placeholders/ContentPlaceholders';
import { controllerOf } from '@/core/scopes/useController';
import { PrimaryButton } from '@/design-system/buttons/DesignButton';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { IconDisc } from '@/design-system/icons/IconDisc';
import { colors } from '@/design-system/theme/colors';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { BottomBarController } from '@/navigation/shell/BottomBarController';
import { useSystemBack } from '@/navigation/useSystemBack';
import { pendingTexts as texts } from '../texts/creditLimitTexts';

/** Says that the bank looks into a request for more credit. Every way leads home from here. */
export const CreditLimitPendingView = observer(function CreditLimitPendingView() {
  const { usesUnifiedBranding } = useDesignTheme();
  // Carries the same page name as the form in CreditLimitIncreasePage, so the two screens cannot
  // be told apart by that name.
  useTrackedPage('Request Credit Limit Increase', { loggedIn: true });
  // Without this, the system's back action would not share the button's target.
  useSystemBack(goHome);
  return (
    <SettingsBackgroundPage title={texts.heading}>
      <IconDisc icon="documents" size={140} color={usesUnifiedBranding ? colors.accentTeal : colors.textCharcoal} />
      <DesignHtmlText testID="cliPendingHtml" html={ContentPlaceholders.fill(texts.description)} token="bodyText1" />
      <PrimaryButton
        size="large"
        testID="creditLimitIncreasePendingDoneButton"
        aria-label={texts.doneAccessibility}
        onPress={goHome}
      >
        {texts.done}
      </PrimaryButton>
    </SettingsBackgroundPage>
  );
});

/**
 * Selects a tab instead of popping a route, so it does not depend on how this view was reached.
 * The controller is looked up at the press, not when the module loads.
 */
const goHome = () => controllerOf(BottomBarController).selectTab('home');
