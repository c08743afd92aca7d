import { observer } from 'mobx-react-lite';
import { Children, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { EntryBlock } from '../motion/EntryBlock';
import { Refresh } from '../refresh/Refresh';
import { PageGround, type PageGroundProps } from './PageGround';
import { PageScrollView } from './PageScroll';
import { usePageSpace } from './usePageSpace';

export interface PageFrameProps extends PageGroundProps {
  /** The row with the way back. */
  header?: ReactNode;
  title?: string;
  /** What ends the page, as its buttons: at the foot of the screen where the page is shorter than that. */
  footer?: ReactNode;
  /** Other room at the sides than usual. */
  left?: number;
  right?: number;
  /** Loads the page anew when people pull it down. */
  onRefresh?(): Promise<unknown>;
}

/**
 * The frame of nearly every page: it scrolls, keeps clear of the status bar, the tabs and the keyboard, and lets the
 * header, the title and each child come in as a block, evenly spaced.
 */
export const PageFrame = observer(function PageFrame(props: PageFrameProps) {
  const space = usePageSpace();
  const { header, title, footer, left = space.left, right = space.right, onRefresh, children, ...ground } = props;
  const padding = {
    paddingTop: space.top,
    paddingBottom: space.bottom,
    paddingLeft: left,
    paddingRight: right,
  };
  return (
    <PageGround {...ground}>
      <PageScrollView
        contentStyle={[padding, { gap: space.gap }]}
        refreshControl={onRefresh ? <Refresh onRefresh={onRefresh} /> : undefined}
      >
        {header ? <EntryBlock>{header}</EntryBlock> : null}
        {title ? (
          <EntryBlock>
            <AppText role="heading" token="headline6">
              {title}
            </AppText>
          </EntryBlock>
        ) : null}
        {Children.map(children, child => child && <EntryBlock>{child}</EntryBlock>)}
        {footer ? <EntryBlock style={styles.footer}>{footer}</EntryBlock> : null}
      </PageScrollView>
    </PageGround>
  );
});

const styles = StyleSheet.create({
  footer: { marginTop: 'auto' },
});
