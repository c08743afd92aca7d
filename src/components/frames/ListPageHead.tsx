import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { AccountHeaderBanner } from './AccountHeaderBanner';
import { usePageSpace } from './usePageSpace';

interface ListPageHeadProps {
  title: string;
  onBack(): void;
  children?: ReactNode;
}

/** Stands above a long list that is a page of its own, and scrolls with it. */
export const ListPageHead = observer(function ListPageHead({ title, onBack, children }: ListPageHeadProps) {
  const { side, gap } = usePageSpace();
  return (
    <View style={{ gap, paddingHorizontal: side, paddingBottom: gap }}>
      <AccountHeaderBanner onBack={onBack} />
      <AppText role="heading" token="headline6">
        {title}
      </AppText>
      {children}
    </View>
  );
});
