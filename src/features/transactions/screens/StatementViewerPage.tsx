import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackIconButton } from '@/components/frames/HeaderRow';
import { PageGround } from '@/components/frames/PageGround';
import { usePageSpace } from '@/components/frames/usePageSpace';
import { FetchedPart } from '@/components/loader/FetchedPart';
import { PdfPages } from '@/components/pdf/PdfPages';
import { OptionalReplayMask } from '@/components/replay/OptionalReplayMask';
import { Fetched } from '@/core/network/Fetched';
import { formatDate } from '@/core/util/dates/formatDate';
import { ActionIconButton } from '@/design-system/buttons/ActionIconButton';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import type { StatementArgs } from '@/navigation/destinations/HomeRoutes';
import type { PageProps } from '@/navigation/Route';
import { router } from '@/navigation/Router';
import { saveFile } from '@/platform/saveFile';
import { downloadStatement, fileNameOf } from '../data/statements';
import { labelOf, statementViewerTexts as texts } from '../texts/statementsTexts';

/** One statement, to be read and kept. */
export const StatementViewerPage = observer(function StatementViewerPage({ extra }: PageProps<StatementArgs>) {
  const { statement } = extra;
  const [pdf] = useState(() => new Fetched(() => downloadStatement(statement)));
  const { accent } = useDesignTheme().colors;
  const { top, side } = usePageSpace();
  const { bottom } = useSafeAreaInsets();
  const title = statement.yearEndStatement
    ? labelOf(statement)
    : `${formatDate(statement.statementDate, 'MMMM')} Statement`;
  return (
    <PageGround background={texts.background}>
      <View style={{ gap: 12, paddingTop: top, paddingHorizontal: side, paddingBottom: 16 }}>
        <BackIconButton testID="stmtViewerKey1" onPress={() => router.pop()} />
        <View style={styles.title}>
          <AppText
            role="heading"
            aria-level={1}
            testID="statementTitle"
            token="headline7"
            numberOfLines={1}
            style={styles.name}
          >
            {title}
          </AppText>
          <ActionIconButton
            testID="stmtViewerKey2"
            icon="download"
            size={28}
            color={accent}
            aria-label={texts.download}
            onPress={() => pdf.value && void saveFile(fileNameOf(statement), pdf.value)}
          />
        </View>
      </View>
      {/* The page's name keeps it out of recordings, but it also stays in sight beside the menu "More". */}
      <OptionalReplayMask mask style={[styles.pages, { marginBottom: bottom }]}>
        <FetchedPart of={pdf}>{bytes => <PdfPages bytes={bytes} />}</FetchedPart>
      </OptionalReplayMask>
    </PageGround>
  );
});

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  name: { flex: 1 },
  pages: { flex: 1, paddingHorizontal: 16 },
});
