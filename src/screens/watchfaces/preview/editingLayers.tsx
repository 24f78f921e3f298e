/*
 * Two overlays with which the editor asks for a place: one offers the free slots to a waiting
 * widget, the other a side and a colour to the home time zone. Neither holds state of its own.
 * What is shown follows from `canTap` and `temp` in the store, and a tap dispatches a design
 * action.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { WIDGET_COLORS, WidgetPosition } from '@/app/config/faceWidgets';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import {
  activeZoneTime,
  createTapAction,
  setZoneTime,
} from '@/services/faces/design/designActions';
import { slotPoints } from '@/services/faces/design/structures';
import { i18n, mixin, themes, Touchable, useAlert } from '@/ui';
import { textWidth } from '@/ui/theme/fittingSize';
import { around, circle } from './geometry';
import type { LayerProps } from './layers';

/** While a widget waits for its place, each free slot can be tapped. */
export function TapHereLayer({ design: { struct = -1, tapHeres = [] }, width }: LayerProps) {
  const dispatch = useDispatch<AppDispatch>();
  const canTap = useSelector(({ cache }: RootState) => cache.watchfaceConfig.canTap);
  if (!canTap) return null;
  const lines = i18n.t('TAPHERE');
  // The lines stand a little above and below the middle, where the ring leaves less room.
  const fitting = lines.map((line) => (0.15 * width) / textWidth(line));
  // `textWidth` is used as the width at font size 1, so each quotient is the largest size at which
  // that line fits. The smallest one wins, capped by the theme's small size. At a width of 300 a
  // line gets 45 of the 60 that the target measures.
  const size = Math.min(mixin.zoom(themes.fontSize.small), ...fitting);
  // Taken slots are skipped but still counted, so `slot` stays the index into `tapHeres`. The
  // label counts from 1: slot 0 is "TAP HERE 1".
  return slotPoints(struct, width).map(
    (point, slot) =>
      tapHeres[slot] === undefined && (
        <Touchable
          key={slot}
          accessibilityLabel={`${lines.join(' ')} ${slot + 1}`}
          style={[styles.target, around(point, 0.2 * width), circle(0.2 * width)]}
          onPress={() => dispatch(createTapAction(slot, point))}
        >
          {lines.map((line, at) => (
            <Text key={at} style={[styles.tap, { fontSize: size, lineHeight: size + 1 }]}>
              {line}
            </Text>
          ))}
        </Touchable>
      ),
  );
}

const DARK_GREY = '#5a5a5a';

/**
 * The order is that on the screen: each side takes half the height, the first one on top.
 */
const sides = [
  [WidgetPosition.TOP, 'Upper side', DARK_GREY],
  [WidgetPosition.BOTTOM, 'Lower side', themes.color.black],
] as const;

/** While the home time zone waits, it is given a side and then a colour. */
export function ZoneSidePicker({ width }: LayerProps) {
  const dispatch = useDispatch<AppDispatch>();
  const { alert } = useAlert();
  const temp = useSelector(({ cache }: RootState) => cache.watchfaceConfig.temp);
  if (temp?.name !== 'zone') return null;

  // `temp.color` decides the step: without it the side is asked for, with it the swatches are
  // shown. The names in `zoneColors` are matched by position, so they must be in the order of
  // `WIDGET_COLORS`.
  if (temp.color)
    return (
      <View style={[styles.colors, { gap: 0.04 * width, paddingHorizontal: 0.1 * width }]}>
        {WIDGET_COLORS.map((color, at) => (
          <Touchable
            key={color}
            accessibilityLabel={i18n.t('zoneColors')[at]}
            style={[circle(0.15 * width), { backgroundColor: color }]}
            onPress={() => dispatch(setZoneTime(color))}
          />
        ))}
      </View>
    );

  // The action is handed this callback for a side it refuses, because the alert comes from a hook
  // and can only be had in a component.
  const onBlocked = () => alert({ labels: [i18n.t('errorSetTimezoneToast')], confirm: true });
  return (
    <View style={StyleSheet.absoluteFill}>
      {sides.map(([side, label, backgroundColor]) => (
        <View key={side} style={{ flex: 1, backgroundColor }}>
          <Touchable style={styles.side} onPress={() => dispatch(activeZoneTime(side, onBlocked))}>
            <Text style={[styles.sideLabel, { fontSize: 0.1 * width }]}>{i18n.t(label)}</Text>
          </Touchable>
        </View>
      ))}
    </View>
  );
}

/**
 * `as const` keeps the literal types, without which the spread values would be plain strings that
 * the style types reject.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const styles = StyleSheet.create({
  target: {
    ...centred,
    borderWidth: 1,
    borderColor: themes.color.red,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
  },
  tap: { ...themes.face.Medium, color: themes.color.black },
  side: { ...centred, flex: 1, paddingHorizontal: 30 },
  sideLabel: {
    ...themes.face.Regular,
    color: themes.color.white,
    textAlign: 'center',
  },
  colors: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'center',
    backgroundColor: DARK_GREY,
  },
});
