/*
 * Opens alerts, cards, toasts and sheets from buttons, since they lie over the screen instead of
 * standing on the page. The components do this in different ways: `Alerts` through the `useAlert`
 * hook, `Layers` through calls on imported objects, `Sheets` through a `visible` prop from its own
 * state, and `Busy` through actions sent to the store. `useDispatch` works here because `Gallery`
 * wraps the page in a store provider. The last two samples need no press and are drawn in place.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AppActions } from '@/app/store/actions/AppActions';
import { AlertCardView } from '../../alerts/AlertCardView';
import { AlertProcessView } from '../../alerts/AlertProcessView';
import { AlertProcessViewTool } from '../../alerts/AlertProcessViewTool';
import { APVNavigationStyle } from '../../alerts/APVNavigationStyle';
import { useAlert } from '../../alerts/useAlert';
import { Button } from '../../basics/Button';
import { IToast } from '../../overlays/IToast';
import { LoadingActivityIndicator } from '../../overlays/LoadingActivityIndicator';
import { ModalWrapper } from '../../overlays/ModalWrapper';
import { OverlayStack } from '../../overlays/OverlayStack';
import { RefreshingActivityIndicator } from '../../overlays/RefreshingActivityIndicator';
import { Toast } from '../../overlays/Toast';
import { mixin } from '../../theme/mixin';
import { Sample } from '../Sample';
import type { Show } from '../Show';

function Alerts() {
  const { alert } = useAlert();
  // The base of all three alerts: the second button spreads it and adds options, the third adds an
  // `onConfirm` that raises another alert from within the first.
  const leave = { labels: ['Are you sure', 'you want to log out?'], confirm: true, cancel: true };
  return (
    <View style={{ gap: 10 }}>
      <Button title="Alert" onPress={() => alert(leave)} />
      <Button
        title="Alert with a message, sliding"
        onPress={() =>
          alert({
            ...leave,
            message: ['What your watch has recorded', 'since the last sync is kept.'],
            shouldCloseOnOverlayPress: true,
            style: { animationType: 'slide' },
          })
        }
      />
      <Button
        title="One alert after another"
        onPress={() =>
          alert({ ...leave, onConfirm: () => alert({ labels: ['Done'], confirm: true }) })
        }
      />
    </View>
  );
}

/**
 * `OverlayStack` is handed a ready element, and both handlers of that card are its `hide`, so OK
 * and cancel do the same.
 */
function Layers() {
  return (
    <View style={{ gap: 10 }}>
      <Button
        title="Card that works for two seconds"
        onPress={() => {
          // The callbacks read `card`, so they must not run before `show` has returned. The first
          // leaves the card up for another 2000 ms before hiding it, the second hides it at once.
          const card = AlertProcessViewTool.show(
            ['Delete this scale?', 'Its measurements stay in your account.'],
            APVNavigationStyle.BOTH,
            () => setTimeout(() => card.hide(), 2000),
            () => card.hide(),
            true,
          );
        }}
      />
      <Button
        title="Card with a badge"
        onPress={() =>
          OverlayStack.show(
            <AlertCardView
              icon="bodyTemperature"
              iconColor="#e51212"
              onOK={OverlayStack.hide}
              onCancel={OverlayStack.hide}
              prev
            >
              <Text style={[mixin.regularFont(16), { margin: 16, lineHeight: 22 }]}>
                Your body temperature is high
              </Text>
            </AlertCardView>,
          )
        }
      />
      <Button title="Loading, two seconds" onPress={() => LoadingActivityIndicator.show(2000)} />
      <Button title="Toast" onPress={() => Toast.show('Your goals are saved')} />
      <Button
        title="Long toast"
        onPress={() => IToast.show('The network is unavailable, please try again later')}
      />
    </View>
  );
}

function Sheets() {
  // The edge is kept apart from `open`, so a closing sheet still has the edge it came from.
  const [edge, setEdge] = useState<'top' | 'bottom' | 'left'>('top');
  const [open, setOpen] = useState(false);
  return (
    <View style={{ flexDirection: 'row', gap: 10 }}>
      {(['top', 'bottom', 'left'] as const).map((position) => (
        <Button
          key={position}
          title={position}
          onPress={() => {
            // Both updates land in one render, so the sheet opens with the edge just pressed.
            setEdge(position);
            setOpen(true);
          }}
        />
      ))}
      <ModalWrapper visible={open} position={edge} onRequestClose={() => setOpen(false)}>
        <View style={{ minWidth: 220, minHeight: 260, justifyContent: 'center', padding: 30 }}>
          <Button title="Close" onPress={() => setOpen(false)} />
        </View>
      </ModalWrapper>
    </View>
  );
}

function Busy() {
  const dispatch = useDispatch();
  return (
    <Button
      title="Two seconds of loading"
      onPress={() => {
        // Each press sends 1 now and -1 two seconds later, so the amounts cancel out even when
        // presses overlap. The timer uses the store's `dispatch`, which still works if this button
        // has left the page by then.
        dispatch(AppActions.loading(1));
        setTimeout(() => dispatch(AppActions.loading(-1)), 2000);
      }}
    />
  );
}

export const show: Show = {
  title: 'Cards and layers',
  // The process card is given both forms of content, an object with styles and a plain string.
  Page: () => (
    <>
      <Sample title="The alert card">
        <Alerts />
      </Sample>
      <Sample title="Layers over the screen">
        <Layers />
      </Sample>
      <Sample title="Sheets">
        <Sheets />
      </Sample>
      <Sample title="The whole app waits">
        <Busy />
      </Sample>
      <Sample title="Process card">
        <View style={{ height: 260 }}>
          <AlertProcessView
            isShowWarning
            contents={[
              { value: 'The reset failed', styles: { fontSize: 20 } },
              'Step on the scale and try again.',
            ]}
          />
        </View>
      </Sample>
      <Sample title="A page reloads">
        <View style={{ height: 40 }}>
          <RefreshingActivityIndicator loading Top={5} Left={5} />
        </View>
      </Sample>
    </>
  ),
};
