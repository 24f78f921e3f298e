import { useEffect, useState } from 'react';
import { DatePattern } from '@/app/config/dateOrders';
import { ble } from '@/device/ble';

/** The order in which this phone writes dates: day first until it has answered. */
export function useDateOrder(): DatePattern {
  const [order, setOrder] = useState(DatePattern.DDMMYY);
  useEffect(() => {
    ble
      .getDateFormat()
      .then(setOrder)
      .catch(() => {});
  }, []);
  return order;
}
