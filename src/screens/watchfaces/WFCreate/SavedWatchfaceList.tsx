/*
 * Draws the phone's designs as a horizontal row and fills it with empty places up to
 * `MAX_DESIGNS`. A press sends the design to the watch or, in remove mode, asks to delete it; a
 * long press opens that mode. Each design sits in a view that reports the touch to the page's
 * drag, which later calls back to hide the design while its copy moves and to send it on a drop.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { MAX_DESIGNS, type SavedDesign } from '@/services/faces/design/savedDesigns';
import { useOneAtATime } from '@/screens/shared/useOneAtATime';
import { i18n, mixin } from '@/ui';
import type { Held } from './createDrag';
import type { RemovableList } from './useRemovableList';
import type { useSavedDesigns } from './useSavedDesigns';
import { sendToWatch } from './watchActions';
import { EmptyPlace, WatchfaceItem, type WatchfaceItemProps } from './WatchfaceItem';

interface SavedWatchfaceListProps {
  designs: ReturnType<typeof useSavedDesigns>;
  removable: RemovableList;
  /** A finger has come down on a design, and may drag it. */
  onHold: (design: Held) => void;
  showSnackBarHandler: () => void;
}

/** The designs on the phone, and the places that are left. */
export function SavedWatchfaceList(props: SavedWatchfaceListProps) {
  const { designs, removable, onHold, showSnackBarHandler } = props;
  const { watchlist } = designs;
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const oneAtATime = useOneAtATime('watch');

  // `isShown` is a function, so that the focus is read when the sending asks for it, after a wait
  // for the watch, and not when the row was drawn.
  const sender = { isShown: () => navigation.isFocused(), onLongTransfer: showSnackBarHandler };
  // A press and a drop both come through here, and so share one `oneAtATime`.
  const send = (design: SavedDesign) => oneAtATime(() => dispatch(sendToWatch(design, sender)));

  const remove = (design: SavedDesign) =>
    removable.askToRemove(() => {
      // `watchlist` is the list as drawn before the removal, so a length of 1 means that the last
      // design has just gone. A failed delete answers false and leaves the remove mode open.
      if (designs.remove(design) && watchlist.length === 1) removable.close();
    });

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {watchlist.map((design, at) => (
        <DraggableWatchface
          key={design.id}
          label={`${i18n.t('savedFaceLabel')} ${at + 1}`}
          imgSource={design.watchfaceImg}
          toggle={removable.removeSwitch}
          onPress={() => (removable.removeSwitch ? remove(design) : send(design))}
          onLongPress={removable.open}
          onHold={onHold}
          dropEvent={() => send(design)}
        />
      ))}
      {Array.from({ length: MAX_DESIGNS - watchlist.length }, (_, at) => (
        <EmptyPlace key={at} />
      ))}
    </ScrollView>
  );
}

interface DraggableWatchfaceProps extends WatchfaceItemProps {
  onHold: (design: Held) => void;
  dropEvent: () => void;
}

function DraggableWatchface({ onHold, dropEvent, ...item }: DraggableWatchfaceProps) {
  // Hiding is done by opacity alone: the design keeps its place, and the row doesn't close up
  // during the drag.
  const [isDragged, setIsDragged] = useState(false);
  return (
    <View
      style={isDragged && styles.hidden}
      onStartShouldSetResponderCapture={() => {
        // Capture handlers run from the outside in: the page's own has already cleared the former
        // design when this one reports. Answering false leaves the touch to the item's press and
        // to the row's scrolling.
        onHold({ imgSource: item.imgSource, setIsDragged, dropEvent });
        return false;
      }}
    >
      <WatchfaceItem {...item} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 10, paddingHorizontal: mixin.zoom(20) },
  hidden: { opacity: 0 },
});
