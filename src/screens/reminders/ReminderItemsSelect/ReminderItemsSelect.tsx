/*
 * Shows a tile for each reminder type that the watch supports and opens the editor for the one
 * pressed. The hook asks the watch for the types first and then for the limit of each, comparing
 * it with the reminders already in the store. The page therefore passes through three states: a
 * spinner, gray tiles, and red tiles for the types with room.
 */
import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useStore } from 'react-redux';
import type { RemindType } from '@/app/config/reminders';
import type { RootState } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { NavigationButtons, themes } from '@/ui';
import { remindOneTypeTiles, type RemindOneTile } from '../editing/remindOneTypeTiles';
import { TypeTile } from '../editing/TypeTile';
import { ReminderPage } from '../ReminderPage';
import { commonStyles } from '../styles';
import { usePageActions } from '../usePageActions';

/**
 * Turns a failed request into undefined, so that the fallbacks below apply: no types, or room for
 * none.
 */
const unanswered = () => undefined;

/** The types that the watch offers, in its order, and after its last answer those of which it has room for one more. */
function useOfferedTypes() {
  const store = useStore<RootState>();
  const [tiles, setTiles] = useState<RemindOneTile[]>();
  const [withRoom, setWithRoom] = useState<RemindType[]>([]);
  useEffect(() => {
    // Read from the store without subscribing, so the counts are those at mount and a later change
    // of the list does not start the questions over.
    const { reminders } = store.getState().local;
    const ask = async () => {
      const types = (await ble.remindOneGetSupportedRemindTypes().catch(unanswered)) ?? [];
      // Walking the watch's list keeps its order, and a type without a tile of its own drops out.
      const offered = types.flatMap((type) =>
        remindOneTypeTiles.filter(({ value }) => value === type),
      );
      // Set before the limits are known, which ends the spinner early. An empty list ends it too,
      // since only undefined counts as waiting.
      setTiles(offered);
      const free: RemindType[] = [];
      for (const { value } of offered) {
        // The limits are asked for one after another, each request waiting for the answer before
        // it.
        const most = await ble.remindOneGetRemindMaxCountByRemindType(value).catch(unanswered);
        const held = reminders.filter(({ remindType }) => remindType === value).length;
        // With a limit of 3, two held reminders leave the type free and three do not.
        if (held < (most ?? 0)) free.push(value);
      }
      setWithRoom(free);
    };
    void ask();
  }, [store]);
  return { tiles, withRoom };
}

/** Chooses the type of a Virell's new reminder. */
export function ReminderItemsSelect() {
  const { tiles, withRoom } = useOfferedTypes();
  const { whenConnected, open, backToList } = usePageActions();
  return (
    <ReminderPage
      title={i18n.t('selectReminderType')}
      contentStyle={!tiles && commonStyles.center}
      buttons={<NavigationButtons prev onCancel={backToList} />}
    >
      {!tiles && <ActivityIndicator size="large" color={themes.color.red} />}
      <View style={commonStyles.grid}>
        {tiles?.map((config) => {
          // False until the last limit has arrived, so an early press opens nothing.
          const canAdd = withRoom.includes(config.value);
          return (
            <TypeTile
              key={config.value}
              icon={config.icon}
              color={canAdd ? themes.color.red : themes.color.gray}
              onPress={() => whenConnected(() => canAdd && open('EditReminderOne', { config }))}
            />
          );
        })}
      </View>
    </ReminderPage>
  );
}
