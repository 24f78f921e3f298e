import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, mixin, type IconName } from '@/ui';
import { RefreshingActivityIndicator } from '@/ui/overlays/RefreshingActivityIndicator';
import { scaleColors } from '../scaleColors';

const SIZE = mixin.zoom(27);

interface ScaleHeaderBarProps {
  goBack?: boolean;
  backOnPress?: () => void;
  /** Where there is no way back, a small sign turns in its place until there is something to show. */
  isReading?: boolean;
  customHeaderIcon?: ReactNode;
  headerIcon?: IconName;
  headerIconColor?: string;
  right?: boolean;
  customRightIcon?: ReactNode;
  rightIcon?: IconName;
  rightIconColor?: string;
  /** What a screen reader calls the right glyph. */
  rightLabel?: string;
  rightOnPress?: () => void;
}

/** The top row of a scale's page. Its side slots keep their size when empty, so the middle stays centred. */
export function ScaleHeaderBar(props: ScaleHeaderBarProps) {
  const { slate } = scaleColors;
  const { headerIcon = 'quillmor', headerIconColor = slate } = props;
  const { rightIcon = 'ioniconAdd', rightIconColor = slate } = props;
  return (
    <View style={styles.bar}>
      <View style={styles.slot}>
        {props.goBack && (
          <Icon name="ioniconArrowBack" size={SIZE} color={slate} onPress={props.backOnPress} />
        )}
        <RefreshingActivityIndicator loading={props.isReading} Top={0} Left={0} />
      </View>
      {props.customHeaderIcon ?? <Icon name={headerIcon} size={SIZE - 2} color={headerIconColor} />}
      <View style={styles.slot}>
        {props.right &&
          (props.customRightIcon ?? (
            <Icon
              name={rightIcon}
              size={SIZE}
              color={rightIconColor}
              accessibilityLabel={props.rightLabel}
              onPress={props.rightOnPress}
            />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: mixin.zoom(44),
    paddingHorizontal: mixin.zoom(14),
  },
  slot: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
