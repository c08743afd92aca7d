import { observer } from 'mobx-react-lite';
import type { TesselIconKey } from '@/content/icons/TesselIconKey';
import { G, Path, Svg } from '@/platform/svg';
import type { Fit } from '../pictures/PictureProps';
import { iconDrawings } from './iconDrawings';
import { type Drawing, type ShapeName, shapes } from './shapes';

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
export const IconDrawing = observer(function IconDrawing({ icon, color, width, height, fit }: IconDrawingProps) {
  const name = iconDrawings[icon];
  const isInRing = name.startsWith('(');
  const drawing: Drawing = shapes[(isInRing ? name.slice(1, -1) : name) as ShapeName];
  const offset = 12 * (1 - scaleInRing);
  // Lines grow less than the icon does: small icons stay clear and large ones light.
  const lineWidth = 0.8 + 19.2 / Math.min(width, height);
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" preserveAspectRatio={aspectRatios[fit ?? 'contain']}>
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
