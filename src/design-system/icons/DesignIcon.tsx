import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { remoteIconRegistry } from '@/content/icons/RemoteIconRegistry';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import type { Fit } from '../pictures/PictureProps';
import { RemotePicture } from '../pictures/RemotePicture';
import { useDesignTheme } from '../theme/useDesignTheme';
import { IconDrawing } from './IconDrawing';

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

/** An icon of the bank's current set, or our own drawing as long as that is missing. */
export const DesignIcon = observer(function DesignIcon(props: DesignIconProps) {
  const { icon, size, fit, label, testID } = props;
  const { text } = useDesignTheme().colors;
  const { path = '', metadata } = remoteIconRegistry.icons.get(icon) ?? {};
  const width = props.width ?? size ?? metadata?.defaultWidth ?? 48;
  const height = props.height ?? size ?? metadata?.defaultHeight ?? 48;
  const color = props.color ?? text;
  return (
    <View
      testID={testID}
      role={label ? 'img' : undefined}
      aria-label={label}
      aria-hidden={!label}
      style={{ width, height }}
    >
      <RemotePicture url={path ? remoteIconRegistry.hostBase + path : null} fit={fit} tint={color}>
        <IconDrawing icon={icon} color={color} width={width} height={height} fit={fit} />
      </RemotePicture>
    </View>
  );
});
