import { useNavigation } from '@react-navigation/native';
import type { RefObject } from 'react';
import { useSelector } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import type { RootState } from '@/app/store/types/RootState';
import { hostOS } from '@/platform/host';
import { signedInAddress } from '@/screens/shared/webBridge/addresses';
import { POSITION_REQUEST } from '@/screens/shared/webBridge/messages';
import { WebApp, type WebAppHandle } from '@/screens/shared/webBridge/WebApp';
import { i18n, SafeAreaView, themes } from '@/ui';
import { positionAnswer } from './positionAnswer';

/** The community's web app, signed in. */
export function CommunityPage({ page }: { page: RefObject<WebAppHandle | null> }) {
  const navigation = useNavigation();
  const env = useSelector(({ local }: RootState) => local.env);

  async function tellPosition() {
    const answer = await positionAnswer(navigation.isFocused());
    if (!answer) return;
    if (answer.code === 1 && hostOS() === 'ios') page.current?.hand(answer);
    else page.current?.post(answer);
  }
  return (
    <SafeAreaView
      forceInset={themes.forceInset.top}
      style={{ flex: 1, backgroundColor: themes.color.white }}
    >
      <WebApp
        ref={page}
        addressNow={() => `${signedInAddress(AppConstants.url.community, env)}#/home`}
        title={i18n.t('communityPage')}
        scrolls={false}
        onLoad={() =>
          page.current?.post({ type: 'language', language: AppConstants.locale().slice(0, 2) })
        }
        onMessage={({ type }) => type === POSITION_REQUEST && void tellPosition().catch(() => {})}
      />
    </SafeAreaView>
  );
}
