/*
 * Offers the choice of the home page's layout. The current mode comes from the store and a
 * confirmed one is dispatched back to it; nothing here is sent to the watch.
 */
import { useDispatch, useSelector } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import { AppActions } from '@/app/store/actions/AppActions';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { FormPage, PopupFormItem } from '@/screens/shared/form';
import { sideTab } from './sideTab';

/** Whether the home page draws its values as rows or as circles. */
function HomeLayout() {
  const dispatch = useDispatch();
  const homeMode = useSelector((state: RootState) => state.local.homeMode);
  return (
    <FormPage>
      <PopupFormItem
        label="activityGraph"
        options={AppConstants.activityGraph}
        value={homeMode}
        onConfirm={(mode) => dispatch(AppActions.changeHomeMode(mode))}
      />
    </FormPage>
  );
}

/**
 * The options come from a function, so the label is looked up when that is called.
 */
export const SettingHomePage = sideTab(HomeLayout, () => ({
  tabBarIconName: 'homePage',
  tabBarColor: '#1498c3',
  tabBarLabel: i18n.t('HOMEPAGE'),
}));
