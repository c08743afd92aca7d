import { observer } from 'mobx-react-lite';
import { DesignSizeScaling } from '@/design-system/scaling/DesignSizeScaling';
import { WhiteCard, type WhiteCardProps } from './WhiteCard';

/** What the home tells about one thing. All tiles leave the same room around it. */
export const HomeTile = observer(function HomeTile({ style, ...card }: WhiteCardProps) {
  const { scaledWidth, scaledHeight } = DesignSizeScaling;
  const space = {
    paddingLeft: scaledWidth(28),
    paddingRight: scaledWidth(27),
    paddingTop: scaledHeight(30),
    paddingBottom: scaledHeight(20),
  };
  return <WhiteCard {...card} style={[space, style]} />;
});
