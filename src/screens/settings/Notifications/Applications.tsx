/*
 * Lists the phone's apps, each with a switch and, on a HALVO, an arrow that opens a menu of alert
 * styles under the row. useApplications holds the list and sends the changes; which row is open is
 * kept here. The button over the list works on all apps at once and is left out while the list is
 * empty.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { HALVO } from '@/app/config/productIds';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { AppItemMenu, Button, Icon, mixin, Switch, themes } from '@/ui';
import { FullPage } from '../parts/FullPage';
import { useClose } from '@/screens/shared/useClose';
import { useApplications } from './useApplications';

const addressOf = (icon: string) => (/^[a-z]+:/i.test(icon) ? icon : `file://${icon}`);

/** Which apps of the phone reach the watch; a Halvo can alert of each in its own way. */
export function Applications() {
  const close = useClose();
  const hasStyles = useSelector((state: RootState) => state.local.device.type === HALVO);
  const { apps, enablesAll, switchOne, switchAll, chooseStyle } = useApplications();
  // The package name of the open row, or undefined when none is open. As there is one value for
  // the whole list, opening a row closes the one before. The list also gets it as extraData,
  // because FlatList wouldn't draw its rows again when only this changes.
  const [selected, setSelected] = useState<string>();
  return (
    <FullPage title={i18n.t('settingsLabel.applications')} onClose={close}>
      {apps.length > 0 && (
        <Button
          title={i18n.t(enablesAll ? 'enableAll' : 'disableAll')}
          onPress={() => void switchAll()}
          style={styles.all}
        />
      )}
      <FlatList
        data={apps}
        extraData={selected}
        keyExtractor={({ packageName }) => packageName}
        contentContainerStyle={styles.list}
        renderItem={({ item: app }) => {
          // The whole app goes to chooseStyle, which compares the choice with the style that this
          // row shows.
          const { packageName, appName } = app;
          const isSelected = packageName === selected;
          return (
            <View style={styles.app}>
              <View style={styles.row}>
                <Image source={{ uri: addressOf(app.icon) }} style={styles.icon} />
                <Text numberOfLines={1} style={styles.name}>
                  {appName}
                </Text>
                <Switch
                  accessibilityLabel={appName}
                  value={app.isEnable}
                  onConfirm={(on) => void switchOne(app, on)}
                />
                {hasStyles && (
                  <Icon
                    name="arrowDropRight"
                    size={zoom(30)}
                    accessibilityLabel={`${i18n.t('alertType')}: ${appName}`}
                    onPress={() => setSelected(isSelected ? undefined : packageName)}
                    style={isSelected && styles.turned}
                  />
                )}
              </View>
              {isSelected && (
                <AppItemMenu
                  value={app.reminderType}
                  size={zoom(36)}
                  onChange={(style) => void chooseStyle(app, style)}
                  style={styles.menu}
                />
              )}
            </View>
          );
        }}
      />
    </FullPage>
  );
}

/**
 * Has to stand before the styles, which call zoom while the module loads; the component above
 * reads it only when it renders.
 */
const { zoom } = mixin;
const { middle } = themes.fontSize;

const styles = StyleSheet.create({
  all: { alignSelf: 'center', minWidth: zoom(180), marginVertical: zoom(10) },
  list: { paddingHorizontal: zoom(28), paddingBottom: zoom(24) },
  app: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: themes.color.gray },
  row: { flexDirection: 'row', alignItems: 'center', gap: zoom(16), height: zoom(60) },
  icon: { width: zoom(36), height: zoom(36) },
  name: { ...mixin.regularFont(middle), flex: 1, lineHeight: zoom(middle + 6) },
  turned: { transform: [{ rotate: '90deg' }] },
  menu: { marginBottom: zoom(12) },
});
