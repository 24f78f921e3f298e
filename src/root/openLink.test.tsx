import { expect, test } from 'vitest';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { createAppStore } from '@/app/store/createAppStore';
import { openLink } from './openLink';

test.each([
  [
    'rudiredadirerizevo://invitation?code=a%2Fb==&product=tarvel&onDelete=1',
    [{ name: 'InvitationAccepted', params: { code: 'a/b==', product: 'tarvel' } }],
  ],
  ['rudiredadirerizevo://invitation?code=%E0', [{ params: { code: '%E0' } }]],
  ['rudiredadirerizevo://Test', []],
  ['https://elsewhere.example/invitation?code=1', []],
])('the link %s opens %j', (link, pages) => {
  let opened: unknown = [];
  NavigationHelper.registerStackNavigator(
    'App',
    { InvitationAccepted: true, Test: true },
    { getRootState: () => undefined, resetRoot: ({ routes }) => (opened = routes) },
  );
  createAppStore().store.dispatch(openLink(link));
  expect(opened).toMatchObject(pages);
  expect(JSON.stringify(opened)).not.toContain('onDelete');
});
