import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { image, pageTexts } from '@/content/pageTexts';
import { BackIconButton } from './HeaderRow';
import { PageFrame, type PageFrameProps } from './PageFrame';
import { PageGround } from './PageGround';
import { settingsSides } from './usePageSpace';

const texts = pageTexts('accountSettingMainPage', {
  accountSettingBackgroundContentImage: image(
    'account-setting-background-content-image',
    'assets/images/ui_images/bg_account_settings_level_3.png',
  ),
});

interface SettingsBackgroundPageProps extends Omit<PageFrameProps, 'isDark' | 'left' | 'right'> {
  /** Without it the page has no way back of its own. */
  onBack?(): void;
}

/** The frame of the pages below "More" and of those that look like them. The page that was left peeks in at the left. */
export const SettingsBackgroundPage = observer(function SettingsBackgroundPage(props: SettingsBackgroundPageProps) {
  const {
    onBack,
    header = onBack && <BackIconButton onPress={onBack} />,
    testID = 'accountVantelScrollView',
    background = texts.accountSettingBackgroundContentImage,
    ...frame
  } = props;
  return <PageFrame {...frame} testID={testID} isDark header={header} background={background} {...settingsSides()} />;
});

/** The ground of these pages for one that is a long list; `settingsSides` has the room at its sides. */
export const SettingsGround = observer(function SettingsGround({ children }: { children: ReactNode }) {
  return (
    <PageGround isDark background={texts.accountSettingBackgroundContentImage}>
      {children}
    </PageGround>
  );
});
