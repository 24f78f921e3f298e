import { StyleSheet, View, type LayoutRectangle } from 'react-native';
import type { Point } from '@/app/store/types/watchface';
import { caculatePoint } from '@/services/faces/design/structures';
import { i18n, Icon, Touchable, type IconName } from '@/ui';
import { around } from '../preview/geometry';
import type { WidgetItem } from '../preview/palette';
import { ICON_SIZE, IconTextButton } from './IconTextButton';

const centreOf = ({ x, y, width, height }: LayoutRectangle): Point => ({
  x: x + width / 2,
  y: y + height / 2,
});

/** Half a circle around the button, turned away from the edge that it stands at. */
export function fanAround(button: LayoutRectangle, count: number): Point[] {
  const { x, width } = button;
  const turn = x < width ? 90 : x > 3 * width ? -90 : 0;
  const angles = Array.from({ length: count }, (_, at) => 180 + (at * 180) / (count - 1) + turn);
  return caculatePoint(angles, centreOf(button), 1.2 * width);
}

interface FireworksProps {
  item: WidgetItem;
  /** Where it stands in the window, which the menu's layer fills. */
  button: LayoutRectangle;
  onChoose: (option: number) => void;
}

/** A button's options, fanned out around it. */
export function Fireworks({
  item: { icon, text, options = [] },
  button,
  onChoose,
}: FireworksProps) {
  const box = (centre: Point) => around(centre, button.width, button.height);
  return (
    <View pointerEvents="box-none" style={StyleSheet.absoluteFill}>
      <View aria-hidden style={box(centreOf(button))}>
        <IconTextButton icon={icon} text={text} actived />
      </View>
      {fanAround(button, options.length).map((point, option) => (
        <Touchable
          key={option}
          accessibilityLabel={i18n.t('structureNames')[option]}
          style={[styles.option, box(point)]}
          onPress={() => onChoose(option)}
        >
          <Icon name={options[option] as IconName} size={ICON_SIZE} />
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ option: { alignItems: 'center', justifyContent: 'center' } });
