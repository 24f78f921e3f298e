/*
 * Lists the topics of the earbuds' guide as links, each opening its info page, and offers the list
 * as a settings tab.
 */
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { showInfoPage } from '@/screens/earbuds/showInfoPage';
import { FormPage, LinkRow } from '@/screens/shared/form';
import { sideTab } from '../sideTab';

/**
 * The position of a title chooses its info page, so translations must keep the same order.
 */
const Topics = () => (
  <FormPage>
    {i18n.t('oryneHomePageSelections').map((title, index) => (
      <LinkRow key={index} label={title} onPress={() => showInfoPage(index, title)} />
    ))}
  </FormPage>
);

/** An iPhone has these on the earbuds' home. */
export const OryneUserGuide = sideTab(Topics, () => ({
  tabBarIconName: 'oryneUserGuide',
  tabBarColor: '#f4b10a',
  tabBarLabel: i18n.t('OrynTUTORIAL'),
  filterCondition: () => hostOS() === 'android',
}));
