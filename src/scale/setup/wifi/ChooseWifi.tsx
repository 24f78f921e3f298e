/*
 * Lets a person pick one of the networks in sight and enter its key. On opening, the page asks the
 * phone for its own network and for the list, two requests that don't wait for each other. A
 * confirmed choice goes to `take`, which stores name and key and moves on to the pairing.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import type { WifiNetwork } from '@/platform/phonePort';
import { currentWifiName, wifiNetworks } from '@/platform/wifi';
import { useGoOn } from '@/screens/shared/useGoOn';
import { Icon, mixin, screenStyles, themes, Toast, Touchable } from '@/ui';
import { BackAndOn, Line, SetupPage } from '../SetupPage';
import { BAND_LIMIT, checkEntry, useWifiEnd, useWifiKey } from './useWifiEntry';
import { WifiPasswordField } from './WifiForm';

/** What the phone says of a network that doesn't tell its name. */
const NAMELESS = '(hidden SSID)';

/**
 * With the limit at 4999, a network on 2437 MHz stays and one on 5180 goes. The strongest comes
 * first: a level of -40 stands before -70. `filter` makes a new array, so the sorting leaves the
 * caller's list alone. Two access points with one name give two rows, which don't clash because
 * the page keys rows by position.
 */
const offered = (seen: WifiNetwork[]) =>
  seen
    .filter(({ SSID, frequency }) => frequency < BAND_LIMIT && SSID !== NAMELESS)
    .sort((one, other) => other.level - one.level)
    .map(({ SSID }) => SSID);

/** The networks that the phone sees and a scale can join, with the phone's own chosen. */
export function ChooseWifiPage() {
  const goOn = useGoOn();
  const { take } = useWifiEnd();
  const key = useWifiKey();
  const [names, setNames] = useState<string[]>([]);
  const [chosen, choose] = useState('');
  const [isTyping, setTyping] = useState(false);

  useEffect(() => {
    // The answer may come after a row was pressed, and `pressed ||` keeps that choice.
    currentWifiName()
      .then((own) => choose((pressed) => pressed || own))
      .catch(() => {});
    // On a failure the list stays empty, and the link to `ManualConfig` is still there.
    wifiNetworks()
      .then((seen) => setNames(offered(seen)))
      .catch(() => {});
  }, []);

  const confirm = () => {
    // The key is looked at first, so when both are missing the person hears of the key.
    // `checkEntry` then has only the network left to complain about.
    if (!key.text) Toast.show(i18n.t('noPasswordAlert'));
    else if (checkEntry(chosen, key.text)) take(chosen, key.text);
  };

  // While the keyboard is up, the chosen name takes the place of the list. The password field
  // stands outside that switch, so it stays mounted while the rest changes.
  return (
    <SetupPage
      title={i18n.t('wifiSetupTitle')}
      buttons={<BackAndOn onOK={confirm} />}
      onKeyboard={setTyping}
    >
      {isTyping ? (
        <Line bold>{chosen}</Line>
      ) : (
        <View style={styles.choice}>
          <Line>{i18n.t('chooseWifiHint1')}</Line>
          <Touchable hitSlop={8} onPress={() => goOn('ManualConfig')}>
            <Line style={styles.link}>{i18n.t('chooseWifiHint2')}</Line>
          </Touchable>
          <ScrollView nestedScrollEnabled style={styles.list}>
            {names.map((name, at) => (
              <Touchable
                key={at}
                accessibilityLabel={name}
                aria-selected={name === chosen}
                style={styles.row}
                onPress={() => choose(name)}
              >
                <Text numberOfLines={1} style={[styles.name, name === chosen && styles.chosen]}>
                  {name}
                </Text>
                {name === chosen && <Icon name="confirm" size={zoom(20)} color={red} />}
              </Touchable>
            ))}
          </ScrollView>
        </View>
      )}
      <WifiPasswordField entry={key} />
    </SetupPage>
  );
}

/**
 * These must stand before `styles`, which reads them while the module loads. The component reads
 * them only when it renders.
 */
const { zoom } = mixin;
const { red } = themes.color;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  choice: { gap: zoom(16) },
  link: { color: red, textDecorationLine: 'underline' },
  list: { flexGrow: 0, maxHeight: screenStyles.height / 2 - zoom(35) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#c9ccd2',
  },
  name: { ...mixin.regularFont(middle), lineHeight: zoom(middle + 4), flex: 1 },
  chosen: { color: red, ...themes.face.Bold },
});
