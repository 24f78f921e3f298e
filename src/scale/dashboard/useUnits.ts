/*
 * Gives a component the scale's units; a shallowly equal new object causes no rerender.
 */
import { shallowEqual, useSelector } from 'react-redux';
import type { ScaleUnits } from '@/app/store/types/tarvel';
import { unitsOf } from '@/scale/services/state/measurements';

export const useUnits = (): ScaleUnits => useSelector(unitsOf, shallowEqual);
