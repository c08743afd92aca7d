import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WhiteCard } from '@/components/frames/WhiteCard';
import type { PerkItem } from '@/content/documents/RewardsContent';
import { fillText } from '@/content/placeholders/fillValues';
import { EnvironmentEndpoints } from '@/core/environment/EnvironmentEndpoints';
import { DesignHtmlText } from '@/design-system/html/DesignHtmlText';
import { RemotePicture } from '@/design-system/pictures/RemotePicture';
import { AppText } from '@/design-system/text/AppText';
import { NamedGroup } from '@/design-system/text/NamedGroup';
import { colors } from '@/design-system/theme/colors';
import { nameCard, nameCardInHtml } from '../controllers/nameCard';
import { perksTexts as texts } from '../texts/rewardsTexts';

interface PerksCardProps {
  title: string;
  /** Fills the top of the card. */
  picture: string | null;
  /** A small one on it. */
  emblem?: string | null;
  /** HTML. */
  description: string;
  items: readonly PerkItem[];
  /** The buttons. */
  children: ReactNode;
}

/** What a card or its catalogue offers, as the bank's editors describe it. */
export const PerksCard = observer(function PerksCard(props: PerksCardProps) {
  const { title, picture, emblem, description, items, children } = props;
  return (
    <WhiteCard style={styles.card}>
      {picture ? <PerkPicture path={picture} style={styles.picture} /> : null}
      {emblem ? <PerkPicture path={emblem} style={[styles.emblem, picture && styles.onPicture]} /> : null}
      <AppText role="heading" token="headline7" letterSpacing={0}>
        {nameCard(title)}
      </AppText>
      {description ? <DesignHtmlText token="bodyText1" html={nameCardInHtml(description)} /> : null}
      {items.length > 0 ? (
        <NamedGroup role="list" aria-label={fillText(texts.itemCount, { value: items.length })} style={styles.items}>
          {items.map((item, index) => (
            <PerkRow key={index} item={item} />
          ))}
        </NamedGroup>
      ) : null}
      {children}
    </WhiteCard>
  );
});

const PerkRow = observer(function PerkRow({ item }: { item: PerkItem }) {
  return (
    <View role="listitem" style={styles.item}>
      {item.image ? <PerkPicture path={item.image} style={styles.disc} /> : null}
      <View style={styles.words}>
        <AppText token="headline10" letterSpacing={0}>
          {nameCard(item.text ?? '')}
        </AppText>
        {item.description ? <DesignHtmlText token="bodyText2" html={nameCardInHtml(item.description)} /> : null}
      </View>
    </View>
  );
});

const PerkPicture = observer(function PerkPicture({ path, style }: { path: string; style: StyleProp<ViewStyle> }) {
  return (
    <View aria-hidden style={style}>
      <RemotePicture url={EnvironmentEndpoints.contentBaseUrl + path} fit="cover">
        {null}
      </RemotePicture>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { height: 120, marginHorizontal: -20, marginTop: -20, backgroundColor: colors.bandGrey },
  emblem: { width: 78, height: 78 },
  onPicture: { marginTop: -111, marginBottom: 21 },
  items: { gap: 12 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disc: { width: 44, height: 44, borderRadius: 22, overflow: 'hidden' },
  words: { flex: 1, gap: 2 },
});
