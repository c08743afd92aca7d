import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { ImageSource } from '@/content/pageTexts';
import { ImageSourceView } from '@/design-system/pictures/ImageSourceView';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';
import { TapArea } from '@/design-system/touch/TapArea';
import { touchSlop } from '@/design-system/touch/touchSlop';

interface ExplanationLinkProps {
  icon: ImageSource;
  /** Before the icon. */
  children?: string;
  'aria-label': string;
  onPress(): void;
}

const iconSize = 18;

/** A question mark that explains what stands beside it. */
export const ExplanationLink = observer(function ExplanationLink(props: ExplanationLinkProps) {
  const { icon, children, 'aria-label': label, onPress } = props;
  const { accent } = useDesignTheme().colors;
  return (
    <TapArea
      aria-label={children ? `${children}, ${label}` : label}
      hitSlop={touchSlop(children ? 44 : iconSize, iconSize)}
      style={[styles.link, children ? styles.ownLine : undefined]}
      onPress={onPress}
    >
      {children ? (
        <AppText token="bodyText2" color={accent}>
          {children}
        </AppText>
      ) : null}
      <ImageSourceView source={icon} tint={accent} style={styles.icon} />
    </TapArea>
  );
});

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ownLine: { alignSelf: 'flex-start' },
  icon: { width: iconSize, height: iconSize },
});
