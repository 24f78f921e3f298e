import qrcode from 'qrcode-generator';
import { memo } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { themes } from '@/ui';

/** The text as a square code. Whoever places it leaves white around it, which a reader needs. */
export const QrCode = memo(function QrCode(props: { text: string; size: number; label: string }) {
  const code = qrcode(0, 'M');
  code.addData(props.text);
  code.make();
  const count = code.getModuleCount();
  let squares = '';
  for (let row = 0; row < count; row += 1)
    for (let column = 0; column < count; column += 1)
      if (code.isDark(row, column)) squares += `M${column} ${row}h1v1h-1z`;
  return (
    <View accessible role="img" aria-label={props.label}>
      <Svg width={props.size} height={props.size} viewBox={`0 0 ${count} ${count}`}>
        <Path d={squares} fill={themes.color.black} />
      </Svg>
    </View>
  );
});
