import { observer } from 'mobx-react-lite';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { AppText } from '@/design-system/text/AppText';

/** "EARNED: 05/01/2024"; nothing for a day that is not known. */
export const CertificateDate = observer(function CertificateDate({
  label,
  day,
}: {
  label: string;
  day: CalendarDate | null;
}) {
  if (!day) return null;
  return (
    <AppText token="bodyText2" weight={500}>
      <AppText token="bodyText2" weight={700}>
        {label}
      </AppText>
      {formatDateMmDdYyyy(day)}
    </AppText>
  );
});
