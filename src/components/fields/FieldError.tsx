import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { AppText } from '@/design-system/text/AppText';
import { useDesignTheme } from '@/design-system/theme/useDesignTheme';

interface FieldErrorProps {
  /** Without words the field is only marked. */
  children: string | undefined;
  'aria-label'?: string;
  testID?: string;
}

/** Says below a field what is wrong with it. */
export const FieldError = observer(function FieldError(props: FieldErrorProps) {
  const { error } = useDesignTheme().colors;
  if (!props.children?.trim()) return null;
  return <AppText {...props} token="bodyText2" color={error} style={styles.error} />;
});

const styles = StyleSheet.create({ error: { marginTop: 4, paddingHorizontal: 11 } });
