import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AlertBanner } from '@/components/alerts/AlertBanner';
import { AlertBannerManager } from '@/components/alerts/AlertBannerManager';
import { AnimatedHeightBox, SizeReportingBox } from '@/components/measuring/AnimatedHeightBox';
import { useController } from '@/core/scopes/useController';

/** What has to be told above every signed-in page; the pages move down for it. */
export const AlertArea = observer(function AlertArea() {
  const { alerts } = useController(AlertBannerManager);
  const { top } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  const hasAlerts = alerts.length > 0;
  return (
    <AnimatedHeightBox height={hasAlerts ? height : 0}>
      <SizeReportingBox onSizeChanged={size => setHeight(size.height)}>
        {hasAlerts ? (
          <View style={[styles.alerts, { paddingTop: top + 10 }]}>
            <AlertBanner />
          </View>
        ) : null}
      </SizeReportingBox>
    </AnimatedHeightBox>
  );
});

const styles = StyleSheet.create({ alerts: { paddingHorizontal: 16, paddingBottom: 10 } });
