import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { remoteIconRegistry } from '@/content/icons/RemoteIconRegistry';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { useDesignTheme } from '../theme/useDesignTheme';
import { type Fit, IconDrawing } from './IconDrawing';

interface DesignIconProps {
  icon: TesselIconKey;
  /** Width and height; give both instead for a picture that is not square. */
  size?: number;
  width?: number;
  height?: number;
  color?: string;
  fit?: Fit;
  /** What a screen reader says. Without it the icon is decoration and passed over. */
  label?: string;
  testID?: string;
}

export const DesignIcon = observer(function DesignIcon(props: DesignIconProps) {
  const { icon, size, fit, label, testID } = props;
  const theme = useDesignTheme();
  const metadata = remoteIconRegistry.icons.get(icon)?.metadata;
  const width = props.width ?? size ?? metadata?.defaultWidth ?? 48;
  const height = props.height ?? size ?? metadata?.defaultHeight ?? 48;
  const color = props.color ?? theme.colors.text;
  return (
    <View
      testID={testID}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      style={{ width, height }}
    >
      <IconDrawing icon={icon} color={color} width={width} height={height} fit={fit} />
    </View>
  );
});
