/*
 * Shows why a registration or a change of the network has failed, what may help, and the ways on
 * from there. The `type` handed over by navigation picks a title and a help text, and the letters
 * in `layouts` say how each line of that help is drawn. The same type decides the picture, whether
 * trying again is offered, and where it leads: to the Wi-Fi set-up or back to the permissions.
 * Closing runs `giveUp`, which depends not on the type but on `isModify` in the store, as a change
 * of the network ends elsewhere than a first set-up.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppConstants } from '@/app/config/AppConstants';
import {
  navigateAction,
  navigationActionBasedOnPlatform,
} from '@/app/navigation/navigationActions';
import type { AppDispatch, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { buildSettings } from '@/platform/buildSettings';
import { openOutside } from '@/platform/links';
import { storeTarvelUserInfo, storeTarvelWifiInfo } from '@/scale/services/state/writers';
import { useBackKey } from '@/screens/shared/useBackKey';
import { useParams } from '@/screens/shared/useParams';
import { showHome } from '@/services/pairing/selectCategory';
import { Button, globalStyles, mixin, NavigationButtons, SafeAreaView, screenStyles } from '@/ui';
import { themes } from '@/ui/theme/themes';
import { BorderedButton } from '../BorderedButton';
import { Line } from '../SetupPage';
import { showCard } from '../showCard';
import { errorType } from './progress';

/** Of each line of a help, by its position: a paragraph, a heading or a bullet point. */
const layouts = {
  reachMaxUsersHelpContent: 'ppp',
  wifiHelpContent: 'hbbbbhbbp',
  helpContent: 'pphbbhbbbbp',
};

/**
 * The type is compared with `===` because `registerError` is 0: a test for truthiness would treat
 * it like a missing type and show the help for a lost connection.
 */
function wordsFor(type: errorType | undefined) {
  if (type === errorType.registerError)
    return ['RegisterScaleFailed', 'reachMaxUsersHelpContent'] as const;
  // A Wi-Fi error has its own help, made of headings and bullet points, and it is the one type
  // that sends a retry to the network step.
  if (type === errorType.wifiConfigError)
    return ['unableToConnectYourWifiNetwork', 'wifiHelpContent'] as const;
  // Whatever is left shares one help and differs by title at most: `timeout` says that no scale
  // was found, while `pairWithServerFailed`, `noAssociatedDevice` or a missing type says that the
  // scale is disconnected.
  const title = type === errorType.timeout ? 'unableToFindYourScale' : 'scaleIsDisconnected';
  // `as const` keeps the help's key a literal type, so that it can index `layouts` and `i18n.t`
  // knows that it stands for a list of lines. A new help needs an entry in `layouts` too.
  return [title, 'helpContent'] as const;
}

/** The current scale stays that; one that wasn't set up can be, at any time. */
const giveUp: StoreOperation = (dispatch, getState) => {
  // The flag has to be read before it is cleared, since it alone tells the two endings apart. A
  // change of the network leaves the person's invitation untouched.
  if (getState().iot.tarvel.wifiInfo.isModify) {
    dispatch(storeTarvelWifiInfo({ isModify: false }));
    dispatch(navigateAction('IoTMain'));
    return;
  }
  // The invitation is dropped before home is shown; otherwise a later choice of a role would still
  // be turned into that of a member.
  dispatch(storeTarvelUserInfo({ isInvitedUser: false, invitationToken: '' }));
  dispatch(showHome());
};

const contactUs = () => void openOutside(`${buildSettings().supportSite}/hc/en-us/requests/new`);

/**
 * The letter is looked up by position, so a help with more lines than letters gets undefined here
 * and its extra lines become plain paragraphs. With 'ppp', a fourth line would do so.
 */
const HelpLine = ({ kind, text }: { kind?: string; text: string }) =>
  kind === 'b' ? (
    <View style={styles.point}>
      <View style={styles.bullet} />
      <Text style={styles.pointText}>{text}</Text>
    </View>
  ) : (
    <Line bold={kind === 'h'} style={styles.paragraph}>
      {text}
    </Line>
  );

/** What went wrong, what helps, and the step from which to try again. */
export function ScaleDeviceConnectFailedPage() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  // Kept from the first render, so title, help and picture stay the same should the page's params
  // change while it is shown.
  const [{ type }] = useState(useParams<'ScaleDeviceConnectFailed'>());
  const [title, help] = wordsFor(type);
  const isOfWifi = type === errorType.wifiConfigError;
  // Under this page lies a registration that has ended.
  useBackKey();

  // For a Wi-Fi error the card comes first, and navigation waits in its callback; every other type
  // goes straight to the permissions, from where the scan can be started again.
  function tryAgain() {
    if (!isOfWifi) dispatch(navigateAction('ScalePermissions'));
    else
      showCard(i18n.t('AlertConfirmWifiMessage'), () =>
        dispatch(navigationActionBasedOnPlatform('WifiSetupHome', 'IOSWifiSetUp')),
      );
  }

  // A second press would find the change of the network ended, and forget the scale.
  const close = () => navigation.isFocused() && dispatch(giveUp);

  // After a `registerError` there is no button to try again, which leaves contact and closing. The
  // title of that button is the first entry of a list of texts, or empty if the list is.
  return (
    <SafeAreaView style={[globalStyles.fullContainer, styles.page]}>
      <NavigationButtons cancel iconSize={zoom(35)} style={styles.close} onCancel={close} />
      <Line bold role="heading" style={styles.title}>
        {i18n.t(title)}
      </Line>
      <ScrollView contentContainerStyle={styles.help}>
        <Image
          source={AppConstants[isOfWifi ? 'tarvelWifiRoughImage' : 'tarvelBlueToothRoughImage']}
          contentFit="contain"
          style={styles.picture}
        />
        {i18n.t(help).map((text, at) => (
          <HelpLine key={at} kind={layouts[help][at]} text={text} />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        {type !== errorType.registerError && (
          <Button
            title={i18n.t('tarvelConnectedFailedPage')[0] ?? ''}
            style={styles.button}
            onPress={tryAgain}
          />
        )}
        <BorderedButton title={i18n.t('contactUs')} style={styles.button} onPress={contactUs} />
      </View>
    </SafeAreaView>
  );
}

const { zoom } = mixin;
const { small, middle } = themes.fontSize;
const side = screenStyles.width / 2;
/**
 * Used both as the line height of a bullet's text and to place the bullet: a top margin of (line -
 * 5) / 2 centres the 5 high dot on the first line, so a line of 21 gives 8.
 */
const line = zoom(small + 5);

const styles = StyleSheet.create({
  page: { alignItems: 'stretch' },
  close: { alignSelf: 'flex-end', marginTop: zoom(8), marginRight: zoom(16) },
  title: { fontSize: zoom(middle), lineHeight: zoom(middle + 6), marginHorizontal: zoom(28) },
  help: { paddingHorizontal: zoom(28), paddingVertical: zoom(10) },
  picture: { alignSelf: 'center', width: side, height: side },
  paragraph: { marginTop: zoom(10), marginBottom: zoom(2) },
  point: { flexDirection: 'row', gap: zoom(10), marginTop: zoom(2) },
  bullet: {
    width: 5,
    height: 5,
    marginTop: (line - 5) / 2,
    borderRadius: 3,
    backgroundColor: themes.color.black,
  },
  pointText: { ...mixin.regularFont(small), lineHeight: line, flex: 1 },
  buttons: {
    flexDirection: 'row',
    gap: zoom(12),
    paddingHorizontal: zoom(24),
    paddingTop: zoom(12),
    paddingBottom: zoom(20),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: '#c9ccd2',
  },
  button: { flexGrow: 1, flexShrink: 1, width: zoom(150), paddingHorizontal: zoom(10) },
});
