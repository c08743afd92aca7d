import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { PageSection } from './PageSection';

interface RowsSectionProps {
  title: string;
  /** Between the title and the rows. */
  intro?: ReactNode;
  /** Rows that keep 16 points at their sides: with those of the section, their texts stand below those of the page. */
  children: ReactNode;
  /** The way to the other rows. */
  footer?: ReactNode;
}

/** The first rows of a list that has a page of its own. */
export const RowsSection = observer(function RowsSection({ title, intro, children, footer }: RowsSectionProps) {
  return (
    <PageSection title={title}>
      {intro}
      <View style={{ marginHorizontal: 14 - usePageSpace().side }}>{children}</View>
      {footer}
    </PageSection>
  );
});
