import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import {
  chooseByPage,
  createDisabledAction,
  createPressAction,
  directlySet,
} from '@/services/faces/design/designActions';
import { i18n, mixin, Toast, useAlert } from '@/ui';
import { measureComponent } from '@/ui/measureComponent';
import type { WidgetItem } from '../preview/palette';
import { Fireworks } from './Fireworks';
import { IconTextButton } from './IconTextButton';

/** Puts its widget into the design, or takes it out. */
export function WidgetButton(item: WidgetItem) {
  const { name, icon, text, page, options = [] } = item;
  const dispatch = useDispatch<AppDispatch>();
  const store = useStore<RootState>();
  const { alert, closeAlert } = useAlert();
  const status = useSelector(({ cache }: RootState) => !!cache.watchfaceConfig[name]);
  const view = useRef<View>(null);

  async function fireworks() {
    if (!view.current) return;
    const [, , width, height, x, y] = await measureComponent(view.current);
    const choose = (option: number) => {
      dispatch(createPressAction(name, option));
      closeAlert();
    };
    alert({
      shouldCloseOnOverlayPress: true,
      modal: <Fireworks item={item} button={{ x, y, width, height }} onChoose={choose} />,
    });
  }

  function press() {
    if (status) return dispatch(createDisabledAction(name));
    if (name === 'dial' || name === 'hand')
      return dispatch(page ? chooseByPage({ name, options, page }) : directlySet(name));
    const { watchface, watchfaceConfig } = store.getState().cache;
    if (name !== 'struct') {
      if (!watchfaceConfig.struct) return Toast.show(i18n.t('chooseStruct'));
      if (!watchface.tapHeres?.includes(undefined))
        return alert({ labels: [i18n.t('chooseStructTip')], confirm: true });
    }
    if (options.length > 1) void fireworks();
    else dispatch(createPressAction(name, 0));
  }

  return (
    <View ref={view} collapsable={false} style={styles.button}>
      <IconTextButton icon={icon} text={text} actived={status} onPress={press} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginRight: mixin.zoom(14), marginTop: mixin.zoom(10) },
});
