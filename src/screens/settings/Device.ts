/*
 * Supplies a settings row without a page of its own: its component renders nothing, and pressing
 * it navigates to SettingDevice.
 */
import { navigateAction } from '@/app/navigation/navigationActions';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import type { SideTabPage } from '@/ui/sideTabs/SideTabOptions';

/** The row that leads to the paired devices. */
export const Device: SideTabPage = Object.assign(() => null, {
  // Being a function, it looks the label up whenever the options are asked for.
  navigationOptions: () => ({
    tabBarIconName: 'pairedWatches' as const,
    tabBarColor: '#01748E',
    tabBarLabel: i18n.t('PAIREDWATCHES'),
    tabBarOnPress: () => void stateStore.dispatch(navigateAction('SettingDevice')),
  }),
});
