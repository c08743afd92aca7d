/*
 * Renders a list of tappable rows, each of which calls the `open` of its entry. Entries that are
 * not offered are dropped first, so the count that a screen reader hears and the rows on show come
 * from the same filtered array. A row puts its label, value, unread badge and arrow side by side
 * and joins label and unread count into one spoken name.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { pageTexts, spokenText } from '@/content/pageTexts';
import { fillText } from '@/content/placeholders/fillValues';
import { DesignIcon } from '@/design-system/icons/DesignIcon';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { UnreadCountBadge } from '../indicators/UnreadCountBadge';

/**
 * The names in double braces have to match the keys handed to `fillText`: `value` here, `count` in
 * the message text below.
 */
const texts = pageTexts('accountSettingMainPage', {
  count: spokenText('help-faq-topics-list-count', 'List of {{value}} items'),
});

const messageTexts = pageTexts('secureMessageCenterLandingPage', {
  unread: spokenText('smc-unread-landing-message-count-at', 'You have {{count}} unread messages.'),
});

/**
 * Only `label` and `open` are required. An entry without `isOffered` is shown; only `false` hides
 * it.
 */
export interface LinkListEntry {
  /** False leaves it out. */
  isOffered?: boolean;
  label: string;
  /** What a screen reader says instead. */
  spokenLabel?: string;
  /** What is set there now. */
  value?: string;
  testID?: string;
  /** How many messages wait behind it. */
  unreadCount?: number;
  /**
   * The result is ignored, so a function that returns a promise fits too.
   */
  open(): unknown;
}

/** Those that the account has. */
export const offeredOf = <Entry extends { isOffered?: boolean }>(entries: readonly Entry[]) =>
  entries.filter(({ isOffered = true }) => isOffered);

interface LinkListProps {
  entries: readonly LinkListEntry[];
  /** Draws a line above and below each row. */
  isRuled?: boolean;
}

/** Rows that lead to pages of their own. */
export const LinkList = observer(function LinkList(props: LinkListProps) {
  const { isRuled = false } = props;
  // Filtered before counting: of three entries with one not offered, the label speaks of 2 items.
  const entries = offeredOf(props.entries);
  // The two digits appended are the opacity: hex 59 is 89 of 255, about 35 percent. The accent
  // therefore has to be in the form "#RRGGBB".
  const borderColor = `${useDesignTheme().colors.accent}59`;
  return (
    <NamedGroup
      role="list"
      aria-label={fillText(texts.count, { value: entries.length })}
      style={isRuled ? [styles.lastLine, { borderColor }] : undefined}
    >
      {entries.map((entry, index) => (
        <View key={index} role="listitem" style={isRuled ? [styles.line, { borderColor }] : undefined}>
          <LinkRow entry={entry} />
        </View>
      ))}
    </NamedGroup>
  );
});

const LinkRow = observer(function LinkRow({ entry }: { entry: LinkListEntry }) {
  const { label, spokenLabel = label, value, testID, unreadCount: count = 0, open } = entry;
  const { accent } = useDesignTheme().colors;
  // The leading space parts it from the label: "Secure Message Center You have 3 unread messages."
  // The badge gets no spoken template and so stays hidden from screen readers, as this name
  // already has the number. At 0 both are left out.
  const spokenCount = count > 0 ? ` ${fillText(messageTexts.unread, { count })}` : '';
  return (
    <TapArea aria-label={spokenLabel + spokenCount} testID={testID} style={styles.row} onPress={open}>
      <AppText token="subtitle3" style={styles.label}>
        {label}
      </AppText>
      {value ? <AppText token="subtitle3">{value}</AppText> : null}
      {count > 0 ? <UnreadCountBadge count={count} /> : null}
      <DesignIcon icon="right" size={16} color={accent} />
    </TapArea>
  );
});

/**
 * Each row draws the line above itself and the group the one below the last row, so no line is
 * doubled between neighbours.
 */
const styles = StyleSheet.create({
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  lastLine: { borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, gap: 8, paddingVertical: 10 },
  label: { flex: 1 },
});
