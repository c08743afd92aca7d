import { observer } from 'mobx-react-lite';
import { screenSize } from '@/design-system/scaling/screenSize';
import { BackIconButton } from './BackIconButton';
import { settingsFrameTexts } from './frameTexts';
import { PageFrame, type PageFrameProps } from './PageFrame';

interface SettingsBackgroundPageProps extends Omit<PageFrameProps, 'isDark' | 'left' | 'right'> {
  /** Without it the page has no way back of its own. */
  onBack?(): void;
}

/** The frame of the pages below "More" and of those that look like them. */
export const SettingsBackgroundPage = observer(function SettingsBackgroundPage(props: SettingsBackgroundPageProps) {
  const { onBack, header = onBack && <BackIconButton onPress={onBack} />, ...frame } = props;
  return <PageFrame {...frame} isDark header={header} left={screenSize.width * 0.16} right={screenSize.width * 0.06} />;
});
