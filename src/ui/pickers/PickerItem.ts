import { Children, isValidElement, type ReactNode } from 'react';

export interface PickerItemProps {
  label: string;
  value: unknown;
}

/** One row of a wheel. It draws nothing: the wheel reads its properties. */
export const PickerItem = (_: PickerItemProps) => null;

export const itemsOf = (children: ReactNode): PickerItemProps[] =>
  Children.toArray(children).flatMap((child) =>
    isValidElement<PickerItemProps>(child) ? [child.props] : [],
  );
