/*
 * Shows the form widgets at work, each in a titled sample of one page. Each demo keeps its value
 * in its own `useState`, hands it to the widgets or the text it draws, and lets a widget's
 * callback write the next one, so a tap shows its effect at once. The demos share no state with
 * one another. `show` gathers them in the form that the gallery's `start` loads and draws.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';
import { RemindAppItem } from '@/app/config/notifications';
import { RemindMode } from '@/app/config/reminders';
import { Button } from '../../basics/Button';
import { RegularText } from '../../charts/textFaces';
import { AlertMenu } from '../../forms/AlertMenu';
import { AppItemMenu } from '../../forms/AppItemMenu';
import { CodeInput } from '../../forms/CodeInput';
import { Share } from '../../forms/Share';
import { Switch } from '../../forms/Switch';
import { KeyboardSafeAreaView } from '../../layout/KeyboardSafeAreaView';
import { Menu } from '../../menu/Menu';
import { MenuOption } from '../../menu/MenuOption';
import { MenuOptions } from '../../menu/MenuOptions';
import { MenuTrigger } from '../../menu/MenuTrigger';
import { mixin } from '../../theme/mixin';
import { Sample } from '../Sample';
import type { Show } from '../Show';

/**
 * Both switches hang on one boolean, the second showing its opposite. The second reports its own
 * new value, which has to be turned round: switching it on passes true, `on` becomes false, and
 * the first goes off.
 */
function Switches() {
  const [on, setOn] = useState(true);
  return (
    <View style={{ flexDirection: 'row', gap: 24 }}>
      <Switch value={on} onConfirm={setOn} accessibilityLabel="Weather" />
      <Switch value={!on} onConfirm={(value) => setOn(!value)} accessibilityLabel="No weather" />
    </View>
  );
}

/**
 * The first two menus share `mode`, so a choice in one reaches the other. The second lists RING
 * and MUTE alone, yet its value may be whatever the first one reported.
 */
function Alerts() {
  const [mode, setMode] = useState(RemindMode.RING);
  const [item, setItem] = useState(RemindAppItem.DOUBLE_RING);
  return (
    <View style={{ gap: 16 }}>
      <AlertMenu value={mode} onChange={setMode} />
      <AlertMenu
        value={mode}
        onChange={setMode}
        supportModes={[RemindMode.RING, RemindMode.MUTE]}
      />
      <AppItemMenu value={item} onChange={setItem} />
    </View>
  );
}

/**
 * The line below the input stays empty until `onFulfill` hands over a code; what is typed before
 * that isn't kept here.
 */
function Code() {
  const [code, setCode] = useState('');
  return (
    <>
      <CodeInput onFulfill={setCode} />
      <RegularText>{code}</RegularText>
    </>
  );
}

const sizes = ['Small', 'Medium', 'Large'];

/**
 * All three menus write the same `size`, so a choice in one changes the text on every trigger. An
 * entry of `sizes` is key, label and value at once, so the entries must differ.
 */
function Menus() {
  const [size, setSize] = useState('Medium');
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      {(['over', 'bottom', 'top'] as const).map((placement) => (
        <Menu key={placement} placement={placement}>
          <MenuTrigger>
            <RegularText style={{ paddingVertical: 14 }}>
              {size} ({placement})
            </RegularText>
          </MenuTrigger>
          <MenuOptions>
            {sizes.map((text) => (
              <MenuOption key={text} text={text} onSelect={() => setSize(text)} />
            ))}
          </MenuOptions>
        </Menu>
      ))}
    </View>
  );
}

/**
 * In the field's style list a later entry wins, so the undefined `lineHeight` has to stay behind
 * the font mixin to undo a line height set there.
 */
function Typing() {
  const [covered, setCovered] = useState(false);
  return (
    <View style={{ height: 120 }}>
      <KeyboardSafeAreaView onToggle={setCovered}>
        <TextInput
          placeholder="Your name"
          style={[
            mixin.regularFont(16),
            { padding: 12, lineHeight: undefined },
            { borderWidth: 1, borderRadius: 8, borderColor: '#A5A5A5' },
          ]}
        />
        <RegularText>{covered ? 'The keyboard covers the page' : 'No keyboard'}</RegularText>
      </KeyboardSafeAreaView>
    </View>
  );
}

/**
 * The last outcome stays on the page until one of the two callbacks replaces it, so a second press
 * shows the old text at first.
 */
function Sharing() {
  const [outcome, setOutcome] = useState('');
  return (
    <>
      <Button
        title="Share a link"
        onPress={() =>
          Share.share(
            { url: 'https://example.com/faces/12', title: 'Share' },
            () => setOutcome('Shared'),
            ({ error }) => setOutcome(error),
          )
        }
      />
      <RegularText>{outcome}</RegularText>
    </>
  );
}

export const show: Show = {
  title: 'Forms',
  Page: () => (
    <>
      <Sample title="Switch">
        <Switches />
      </Sample>
      <Sample title="Ways to alert">
        <Alerts />
      </Sample>
      <Sample title="Menu">
        <Menus />
      </Sample>
      <Sample title="Code">
        <Code />
      </Sample>
      <Sample title="Above the keyboard">
        <Typing />
      </Sample>
      <Sample title="Share sheet">
        <Sharing />
      </Sample>
    </>
  ),
};
