/*
 * Lays out the basic widgets in chosen states, each group in a `Sample` under its name. Only the
 * check box and the progress bar change under a press here, so they live in components of their
 * own, `Boxes` and `Bars`, which hold the state; the page itself holds none. The exported object
 * gives the gallery the heading and the page to draw.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Avatar } from '../../basics/Avatar';
import { Banner } from '../../basics/Banner';
import { Button } from '../../basics/Button';
import { CardButton } from '../../basics/CardButton';
import { CheckBox } from '../../basics/CheckBox';
import { Divider } from '../../basics/Divider';
import { HeaderContentBlock } from '../../basics/HeaderContentBlock';
import { NavigationButtons } from '../../basics/NavigationButtons';
import { PairBack } from '../../basics/PairBack';
import { Progress } from '../../basics/Progress';
import { SkipButton } from '../../basics/SkipButton';
import { TabBarIcon } from '../../sideTabs/TabBarIcon';
import { themes } from '../../theme/themes';
import { Sample } from '../Sample';
import type { Show } from '../Show';

/**
 * Fills the handlers of samples whose press should change nothing on the page.
 */
const nothing = () => {};
/**
 * `as const` keeps the values as literal types; widened to `string`, they would not fit the style
 * of a `View`.
 */
const row = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 } as const;

/**
 * The first box flips the state at each press. The second is passed a constant `false`, so it
 * stays unchecked however often it is pressed, and shows the size of 36.
 */
function Boxes() {
  const [checked, setChecked] = useState(true);
  return (
    <View style={row}>
      <CheckBox
        accessibilityLabel="Terms"
        checked={checked}
        onIconPress={() => setChecked(!checked)}
      />
      <CheckBox accessibilityLabel="News" checked={false} onIconPress={nothing} size={36} />
    </View>
  );
}

/**
 * The first bar follows the button; the second is fixed at 80 in a colour of its own.
 */
function Bars() {
  // Each press adds 25 modulo 120: 30, 55, 80, 105, 10, 35. The modulus is above 100, so
  // `Progress` is also given values past 100, up to 115.
  const [done, setDone] = useState(30);
  return (
    <View style={{ gap: 12 }}>
      <Progress progress={done} />
      <Progress progress={80} customProgressColor="#D42625" />
      <Button title="Further" onPress={() => setDone((done + 25) % 120)} />
    </View>
  );
}

export const show: Show = {
  title: 'Buttons and bars',
  // The banners and the page header stand in views with fixed heights of 56, 60 and 150, since the
  // scrolling page around them sets no height for its content.
  Page: () => (
    <>
      <Sample title="Navigation buttons">
        <View style={{ gap: 16 }}>
          <NavigationButtons prev next />
          <NavigationButtons cancel confirm />
          <NavigationButtons prev next cancel />
          <NavigationButtons confirm color="#D42625" iconSize={48} />
        </View>
      </Sample>
      <Sample title="Buttons">
        <View style={row}>
          <Button title="Update" onPress={nothing} />
          <Button title="Update" onPress={nothing} disabled />
          <SkipButton />
          <SkipButton size="small" />
        </View>
      </Sample>
      <Sample title="Tabs">
        <View style={row}>
          <TabBarIcon icon="tabBarHome" color={themes.color.red} focused />
          <TabBarIcon icon="tabBarReminder" color={themes.color.black} />
          <TabBarIcon icon="tabBarCustom" color={themes.color.black} />
        </View>
      </Sample>
      <Sample title="Check boxes">
        <Boxes />
      </Sample>
      <Sample title="People">
        <View style={row}>
          <Avatar title="RB" onPress={nothing} accessibilityLabel="Robin" />
          <Avatar title="A" size={72} />
        </View>
      </Sample>
      <Sample title="Progress">
        <Bars />
      </Sample>
      <Sample title="Banner">
        <View style={{ height: 56 }}>
          <Banner
            active
            icon="update"
            header="New update available"
            body="Press here to bring your watch up to date"
            onPress={nothing}
          />
        </View>
        <View style={{ height: 60 }}>
          <Banner active icon="update" header="Check for a new update" onPress={nothing} />
        </View>
      </Sample>
      <Sample title="Divider">
        <Divider top={4} bottom={8} />
        <Divider width={2} color="#D42625" />
      </Sample>
      <Sample title="Card button" dark>
        <View style={{ alignItems: 'center' }}>
          <CardButton labels={['SET UP', 'YOUR', 'DEVICE']} icon="device" iconSize={45} />
        </View>
      </Sample>
      <Sample title="Page header">
        <View style={{ height: 150 }}>
          <PairBack title={['PAIRED', 'DEVICES']} goBack={nothing} />
        </View>
      </Sample>
      <Sample title="Title and explanation">
        <HeaderContentBlock
          headerLabels={['PAIRING', 'YOUR WATCH']}
          contentLabels="Keep your watch close to your phone until the pairing is done."
        />
      </Sample>
    </>
  ),
};
