import { observer } from 'mobx-react-lite';
import { SettingsMenu } from '../components/SettingsMenu';

export const SettingsMenuPage = observer(function SettingsMenuPage() {
  return <SettingsMenu />;
});
