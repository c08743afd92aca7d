import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { LockHeaderRow } from '@/components/frames/HeaderRow';
import { SettingsBackgroundPage } from '@/components/frames/SettingsBackgroundPage';
import { TwoButtonColumn } from '@/design-system/buttons/TwoButtonColumn';
import { settingsActivationTexts } from '../texts/activationTexts';

interface SettingsActivationFrameProps {
  onBack(): void;
  buttons: ReactNode;
  testID: string;
  children: ReactNode;
}

/** The frame of the two pages that activate cards in the settings. */
export const SettingsActivationFrame = observer(function SettingsActivationFrame(props: SettingsActivationFrameProps) {
  const { onBack, buttons, ...frame } = props;
  return (
    <SettingsBackgroundPage
      {...frame}
      title={settingsActivationTexts.title}
      header={<LockHeaderRow onBack={onBack} />}
      footer={<TwoButtonColumn>{buttons}</TwoButtonColumn>}
    />
  );
});
