import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { AppText } from '../text/AppText';
import { TextLink } from '../text/TextLink';
import { type TesselTextStyleToken, type TextStyleChanges, textStyle } from '../text/textStyles';
import { TapArea } from '../touch/TapArea';
import { touchSlop } from '../touch/touchSlop';
import type { Heading, HtmlBlock, TextRun } from './splitIntoBlocks';

export interface HtmlLook {
  token: TesselTextStyleToken;
  textColor: string;
  linkColor: string;
  textAlign?: 'left' | 'center' | 'right';
  hasMargins?: boolean;
  linkLabel?: string;
  /** Nothing stands above or below it, so a link in it can take taps there. */
  isOneLine: boolean;
  onLinkTap?(href: string): void;
}

const headings: Record<Heading, TextStyleChanges> = {
  h1: { size: 28, weight: 700, letterSpacing: 0 },
  h2: { size: 20, weight: 700, letterSpacing: 0 },
  h3: { size: 16, weight: 700, letterSpacing: 0 },
  h4: { size: 14, weight: 700, letterSpacing: 0.5 },
  h5: { size: 12, weight: 700, letterSpacing: 0.5 },
  h6: { size: 12, weight: 700, letterSpacing: 0.5 },
};

/** What stands below one another in an HTML text. */
export const HtmlBlocks = observer(function HtmlBlocks({ blocks, look }: { blocks: HtmlBlock[]; look: HtmlLook }) {
  return (
    <View style={look.hasMargins ? styles.withMargins : undefined}>
      {blocks.map((block, index) => (
        <Block key={index} block={block} look={look} />
      ))}
    </View>
  );
});

const Block = observer(function Block({ block, look }: { block: HtmlBlock; look: HtmlLook }) {
  switch (block.kind) {
    case 'text':
      return <Paragraph runs={block.runs} look={look} />;
    case 'item':
      return (
        <View style={[styles.item, look.hasMargins && styles.close]}>
          <AppText token={look.token} color={look.textColor} style={styles.mark}>
            {block.mark}
          </AppText>
          <View style={styles.rest}>
            <HtmlBlocks blocks={block.blocks} look={look} />
          </View>
        </View>
      );
    case 'row':
      return (
        <View style={styles.row}>
          {block.cells.map((cell, index) => (
            <View key={index} style={[styles.cell, { borderColor: look.textColor, padding: cell.isHeader ? 6 : 2 }]}>
              <HtmlBlocks blocks={cell.blocks} look={look} />
            </View>
          ))}
        </View>
      );
  }
});

const Paragraph = observer(function Paragraph({ runs, look }: { runs: TextRun[]; look: HtmlLook }) {
  const { heading, href } = runs[0];
  if (look.isOneLine && href !== undefined && runs.length === 1) return <LoneLink run={runs[0]} look={look} />;
  return (
    <AppText
      token={look.token}
      {...(heading && { ...headings[heading], role: 'heading' })}
      color={look.textColor}
      style={{ textAlign: look.textAlign }}
    >
      {runs.map((run, index) => (
        <Run key={index} run={run} look={look} />
      ))}
    </AppText>
  );
});

const alignments = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

/** A text that is nothing but a link is as easy to hit as a button. */
const LoneLink = observer(function LoneLink({ run, look }: { run: TextRun; look: HtmlLook }) {
  const { token, linkColor, linkLabel, textAlign = 'left', onLinkTap } = look;
  const { lineHeight } = textStyle(token);
  return (
    <TapArea
      role="link"
      aria-label={linkLabel}
      hitSlop={touchSlop(44, lineHeight)}
      style={{ alignSelf: alignments[textAlign] }}
      onPress={() => onLinkTap?.(run.href ?? '')}
    >
      <AppText token={token} weight={700} color={linkColor} style={[styles.underlined, { textAlign }]}>
        {run.text}
      </AppText>
    </TapArea>
  );
});

const Run = observer(function Run({ run, look }: { run: TextRun; look: HtmlLook }) {
  const { href } = run;
  const text = run.isRaised ? raisedText(run.text) : inOnePiece(run.text);
  const linkLook = { color: look.linkColor, textDecorationColor: look.linkColor };
  if (href !== undefined) {
    return (
      <TextLink aria-label={look.linkLabel} onPress={() => look.onLinkTap?.(href)} style={[styles.bold, linkLook]}>
        {text}
      </TextLink>
    );
  }
  return (
    <Text
      allowFontScaling={false}
      style={[run.isBold && styles.bold, run.isUnderlined && [styles.underlined, linkLook]]}
    >
      {text}
    </Text>
  );
});

/** Browsers break phone numbers and "E-Sign" at their hyphens; phones do not. */
const inOnePiece = (text: string) =>
  text.split(/(\d+(?:-\d+)+|E-Sign)/i).map((piece, index) =>
    index % 2 === 0 ? (
      piece
    ) : (
      <Text key={index} allowFontScaling={false} style={styles.unbroken}>
        {piece}
      </Text>
    ),
  );

const raised: Record<string, string> = {
  ...Object.fromEntries([...'⁰¹²³⁴⁵⁶⁷⁸⁹'].map((character, digit) => [String(digit), character])),
  '(': '⁽',
  ')': '⁾',
};

/** The number of a footnote. Phones cannot raise a part of a text, but there are raised digits. */
const raisedText = (text: string): string => text.replace(/[\d()]/g, character => raised[character]);

const styles = StyleSheet.create({
  withMargins: { gap: 16 },
  item: { flexDirection: 'row' },
  // The items of a list belong together.
  close: { marginVertical: -5 },
  mark: { minWidth: 20 },
  rest: { flex: 1 },
  row: { flexDirection: 'row', paddingLeft: 1, paddingTop: 1, marginBottom: -1 },
  // The lines of neighbours lie on one another.
  cell: { flex: 1, borderWidth: 1, marginLeft: -1, marginTop: -1 },
  bold: { fontWeight: 700 },
  underlined: { textDecorationLine: 'underline' },
  unbroken: { whiteSpace: 'nowrap' } as object,
});
