import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { remoteIconRegistry } from '@/content/icons/RemoteIconRegistry';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { G, Path, Svg } from '@/platform/svg';
import type { Fit } from '../pictures/PictureProps';
import { RemotePicture } from '../pictures/RemotePicture';
import { useDesignTheme } from '../theme/useDesignTheme';
import { iconDrawings } from './iconDrawings';
import { type Drawing, type ShapeName, shapes } from './shapes';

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

const aspectRatios = { contain: 'xMidYMid meet', cover: 'xMidYMid slice', fill: 'none' };
const scaleInRing = 0.58;

interface IconDrawingProps {
  icon: TesselIconKey;
  color: string;
  width: number;
  height: number;
  fit?: Fit;
}

/** The picture of an icon that is built into the app. */
const IconDrawing = observer(function IconDrawing({ icon, color, width, height, fit }: IconDrawingProps) {
  const name = iconDrawings[icon];
  const isInRing = name.startsWith('(');
  const drawing: Drawing = shapes[(isInRing ? name.slice(1, -1) : name) as ShapeName];
  const offset = 12 * (1 - scaleInRing);
  // Lines grow less than the icon does: small icons stay clear and large ones light.
  const lineWidth = 0.8 + 19.2 / Math.min(width, height);
  return (
    <Svg
      width={width}
      height={height}
      viewBox="0 0 24 24"
      preserveAspectRatio={aspectRatios[fit ?? 'contain']}
      // Browsers forget the press of a mouse on what is gone when it ends, as this is once the bank's icon has arrived.
      pointerEvents="none"
    >
      <G fill="none" stroke={color} strokeWidth={lineWidth} strokeLinecap="round" strokeLinejoin="round">
        {isInRing ? (
          <>
            <Path d={shapes.radio.lines} />
            <G
              transform={`translate(${offset} ${offset}) scale(${scaleInRing})`}
              strokeWidth={(0.85 * lineWidth) / scaleInRing}
            >
              <Path d={drawing.lines} />
            </G>
          </>
        ) : (
          <Path d={drawing.lines} />
        )}
      </G>
      {drawing.solid ? <Path d={drawing.solid} fill={color} fillRule="evenodd" /> : null}
    </Svg>
  );
});
