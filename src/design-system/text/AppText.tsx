import { observer } from 'mobx-react-lite';
import { Text, type TextProps } from 'react-native';
import { useAnnouncement } from '@/platform/useAnnouncement';
import { useDesignTheme } from '../theme/useDesignTheme';
import { type TesselTextStyleToken, type TextStyleChanges, textStyle } from './textStyles';

export interface AppTextProps extends TextProps, TextStyleChanges {
  token?: TesselTextStyleToken;
  color?: string;
  /** Of a heading: 1 for the title of its page, which phones say when it comes. */
  'aria-level'?: number;
}

/** A heading in one of these is the title of its page; all others stand below it. */
const titleTokens: TesselTextStyleToken[] = [
  'headline1',
  'headline2',
  'headline3',
  'headline4',
  'headline5',
  'headline6',
];

/**
 * A text in one of the design's styles. Give another size, weight or letter spacing as a property, not in `style`:
 * the size is scaled for the screen and the line height follows it.
 */
export const AppText = observer(function AppText(props: AppTextProps) {
  const { token = 'bodyText3', size, weight, letterSpacing, color, style, ...others } = props;
  const { role, children, 'aria-level': headingLevel = titleTokens.includes(token) ? 1 : 2 } = props;
  const isPageTitle = role === 'heading' && headingLevel === 1;
  useAnnouncement(isPageTitle && typeof children === 'string' ? children : undefined);
  const { text } = useDesignTheme().colors;
  return (
    // The texts already follow the screen; the phone's own text size on top of that would break the pages.
    <Text
      allowFontScaling={false}
      {...(role === 'heading' && { 'aria-level': headingLevel })}
      {...others}
      style={[textStyle(token, { size, weight, letterSpacing }), { color: color ?? text }, style]}
    />
  );
});
