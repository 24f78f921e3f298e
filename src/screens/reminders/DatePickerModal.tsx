import { useState } from 'react';
import type { DatePattern } from '@/app/config/dateOrders';
import { equalDays } from '@/app/utils/dates/comparing';
import { date as appStart } from '@/app/utils/dates/date';
import { clipDate, combineDate } from '@/app/utils/dates/parts';
import { i18n } from '@/i18n/i18n';
import { DatePicker } from '@/ui';
import { ValueSheet, type SheetProps } from './Sheet';
import { modalStyles, wheelItemStyle } from './styles';

interface DatePickerModalProps extends SheetProps {
  /** Day, month from 0 and year on which the wheels start; later changes don't move them. An empty list is today. */
  values?: readonly (number | string)[];
  minDate: Date;
  maxDate?: Date;
  dateFormat?: DatePattern;
  onOK?: (date: [day: string, month: string, year: string]) => void;
}

const latest = new Date('2099-01-01');
const wheelStyles = { multiPickerContainer: modalStyles.wheels, itemStyle: wheelItemStyle };

/** Chooses a day. The wheels keep their place between two openings, as far as the bounds allow. */
export function DatePickerModal(props: DatePickerModalProps) {
  const { visible, values = clipDate(appStart), minDate, maxDate = latest } = props;
  const [held, setHeld] = useState(() => (values.length ? values : clipDate()));
  const day = combineDate(held, []);
  const selection = clipDate(
    equalDays(day, minDate) < 0 ? minDate : equalDays(day, maxDate) > 0 ? maxDate : day,
  );

  return (
    <ValueSheet
      visible={visible}
      title={i18n.t('DATE')}
      onClose={props.onClose}
      onConfirm={() => props.onOK?.(selection)}
    >
      <DatePicker
        date={selection}
        minDate={clipDate(minDate)}
        maxDate={clipDate(maxDate)}
        dateFormat={props.dateFormat}
        onValueChange={setHeld}
        styles={wheelStyles}
      />
    </ValueSheet>
  );
}
