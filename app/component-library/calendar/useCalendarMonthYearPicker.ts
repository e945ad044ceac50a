import { DateTime } from 'luxon';
import { useState } from 'react';
import { uiConfig } from './uiConfig';

export interface MonthYearPickerOptions {
  /** An ISO date or time in the month at which the picker opens. */
  initialDate: string;
  /** `setDate` and `onChange` receive the start of the chosen month as an ISO time. */
  setDate: (date: string) => void;
  onChange?: ((date: string) => void) | undefined;
  setShowMonthYearPicker: (isShown: boolean) => void;
}

export function useCalendarMonthYearPicker({
  initialDate,
  setDate,
  onChange,
  setShowMonthYearPicker,
}: MonthYearPickerOptions) {
  const [start] = useState(() => DateTime.fromISO(initialDate));
  const [activeYear, setActiveYear] = useState(start.year);
  const [activeMonth, setActiveMonth] = useState<number>(start.month);

  const handleClose = () => {
    const chosen = DateTime.local(activeYear, activeMonth, 1).toISO();
    if (chosen) {
      setDate(chosen);
      onChange?.(chosen);
    }
    setShowMonthYearPicker(false);
  };

  return { uiConfig, activeMonth, setActiveMonth, activeYear, setActiveYear, handleClose };
}
