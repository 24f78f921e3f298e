/*
 * Shows the thumbnails that the store holds for the watch, asking for them when the row appears,
 * and removes a face by its position. The row's view carries the page's ref, so that a drag can
 * measure where its top lies. A long press opens the remove mode, and outside that mode a press
 * does nothing.
 */
import { useEffect, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { getThumbnails } from '@/services/faces/repository/thumbnailActions';
import { i18n, mixin, Toast } from '@/ui';
import type { RemovableList } from './useRemovableList';
import { removeFromWatch } from './watchActions';
import { ITEM_DIAMETER, WatchfaceItem } from './WatchfaceItem';

interface StoredWatchfaceListProps {
  ref: Ref<View>;
  removable: RemovableList;
}

/** The custom faces on the watch. */
export function StoredWatchfaceList({ ref, removable }: StoredWatchfaceListProps) {
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const thumbnails = useSelector(({ local }: RootState) => local.savedInWatchList);
  useEffect(() => {
    dispatch(getThumbnails()).catch(() => Toast.show(i18n.t('errorThumbnails')));
  }, [dispatch]);

  async function remove(position: number) {
    // The length is read from the store after the wait, since `thumbnails` still belongs to the
    // render before it and would say 1 when the last face has gone. If the removal fails, the
    // toast comes from `removeFromWatch`, the list stays as it was, and so does the mode.
    await dispatch(removeFromWatch(position));
    if (store.getState().local.savedInWatchList.length === 0) removable.close();
  }

  return (
    <View ref={ref} collapsable={false} style={styles.row}>
      {thumbnails.map((thumbnail, position) => (
        <WatchfaceItem
          key={position}
          label={`${i18n.t('storedFaceLabel')} ${position + 1}`}
          imgSource={thumbnail}
          toggle={removable.removeSwitch}
          onPress={() => removable.removeSwitch && removable.askToRemove(() => remove(position))}
          onLongPress={removable.open}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    height: ITEM_DIAMETER + mixin.zoom(44),
  },
});
