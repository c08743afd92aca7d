import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { CalendarDate } from '@/core/util/dates/CalendarDate';
import { formatDateMmDdYyyy } from '@/core/util/dates/formatDate';
import { parseTypedDate } from '@/core/util/dates/parseDate';
import { dateInputFormatter } from '@/core/util/input/inputFormatters';
import { EditBox, type EditBoxProps } from './EditBox';

interface DateFieldProps extends Omit<EditBoxProps, 'value' | 'onChangeText' | 'formatters' | 'keyboard' | 'secret'> {
  value: CalendarDate | undefined;
  /** Hears of each key; the date is undefined while what stands there is no day. */
  onChange(date: CalendarDate | undefined, typed: string): void;
}

const formatters = [dateInputFormatter];

/** A day, typed as MM/DD/YYYY. */
export const DateField = observer(function DateField({ value, onChange, ...box }: DateFieldProps) {
  const [typed, setTyped] = useState('');
  // The page may put another day in place, or none.
  const text = parseTypedDate(typed) === value ? typed : formatDateMmDdYyyy(value);
  return (
    <EditBox
      {...box}
      keyboard="number"
      formatters={formatters}
      value={text}
      onChangeText={next => {
        setTyped(next);
        onChange(parseTypedDate(next), next);
      }}
    />
  );
});
