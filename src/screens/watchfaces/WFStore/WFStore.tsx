import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import type { RootState } from '@/app/store/types/RootState';
import { useClose } from '@/screens/shared/useClose';
import { signedInAddress } from '@/screens/shared/webBridge/addresses';
import type { WebBridgeMessage } from '@/screens/shared/webBridge/messages';
import { WebApp } from '@/screens/shared/webBridge/WebApp';
import { asFaceId, wfDownload, wfShare } from '@/services/faces/faceStore';
import { globalStyles, i18n, Icon, SafeAreaView, themes, Touchable, useAlert } from '@/ui';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { DownloadConfirmCard, DownloadProgressCard } from './downloadCards';
import { StoreInstructions } from './StoreInstructions';

function showInstructions(): void {
  const layer = OverlayStack.show(
    <StoreInstructions showCloseButton onClose={() => layer.hide()} />,
  );
}

/** The web app in which people publish their faces, and what it asks of the phone. */
export function WFStore() {
  const goBack = useClose();
  const { alert, closeAlert } = useAlert();
  const env = useSelector((state: RootState) => state.local.env);
  // The tokens lie in the keychain; their end changes with them.
  const tokens = useSelector((state: RootState) => state.account.expiresTime);
  const pages = AppConstants.url.watchFaceStore;

  function download(id: string) {
    // The back key closes the card, and another may be open by the time that the download ends.
    let isOpen = true;
    alert({
      onClose: () => (isOpen = false),
      modal: (
        <DownloadProgressCard
          download={(onDone, onFail) => void wfDownload(id, onDone, onFail)}
          close={() => isOpen && closeAlert()}
        />
      ),
    });
  }

  function hear({ type, value }: WebBridgeMessage) {
    const id = asFaceId(value);
    if (type === 'BACK') goBack();
    else if (type === 'SHARE' && id) wfShare(id, pages[env ? 1 : 0]);
    else if (type === 'DOWNLOAD' && id)
      alert({ modal: <DownloadConfirmCard onConfirm={() => download(id)} close={closeAlert} /> });
  }

  return (
    <SafeAreaView forceInset={themes.forceInset.top} style={globalStyles.container}>
      <View style={globalStyles.container}>
        <WebApp
          key={tokens}
          addressNow={() => signedInAddress(pages, env)}
          title={i18n.t('QUILLMORWATCHFACESTORE')}
          onMessage={hear}
          onClose={goBack}
        />
        <View style={styles.corner}>
          <Touchable
            accessibilityLabel={i18n.t('storeInstructions')}
            style={styles.info}
            onPress={showInstructions}
          >
            <Icon name="aboutUs" size={30} />
          </Touchable>
        </View>
      </View>
    </SafeAreaView>
  );
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  corner: { ...centred, position: 'absolute', top: 40, right: 0, width: 60, height: 60 },
  info: { ...centred, width: 50, height: 50 },
});
