import { useIsFocused } from '@react-navigation/native';
import { shallowEqual, useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { Circles } from './Circles';
import { homeItems } from './homeItems';
import { jumpToSummary } from './jumpToSummary';
import { Rows } from './Rows';

const sources = ({ cache, local }: RootState) => ({
  activity: cache.activity,
  goals: local.goals,
  unit: local.unit,
  device: local.device,
  deviceStorage: local.deviceStorage,
});

const always = () => true;

/** The values of the chosen period, as the settings want them drawn. */
export function HomeDashboard({ width, height }: { width: number; height: number }) {
  const dispatch = useDispatch<AppDispatch>();
  // Behind another page it stays as it was: a walk brings new values every second.
  const isSame = useIsFocused() ? shallowEqual : always;
  const items = homeItems(useSelector(sources, isSame));
  const mode = useSelector(({ local }: RootState) => local.homeMode);
  const Layout = mode === 'rows' ? Rows : Circles;
  return (
    <Layout
      items={items}
      width={width}
      height={height}
      onOpen={(type) => dispatch(jumpToSummary(type))}
    />
  );
}
