import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { hostOS } from '../host';

type Props = Pick<ImageProps, 'source' | 'style' | 'alt'>;

async function drawingOf(source: number): Promise<string> {
  const { localUri, uri } = await Asset.fromModule(source).downloadAsync();
  return new File(localUri ?? uri).text();
}

function Drawing({ source, style, alt }: Props & { source: number }) {
  const [xml, setXml] = useState<string | null>(null);
  useEffect(() => void drawingOf(source).then(setXml, () => {}), [source]);
  return (
    <View style={style as ViewStyle} accessible={Boolean(alt)} role="img" aria-label={alt}>
      <SvgXml xml={xml} width="100%" height="100%" />
    </View>
  );
}

/**
 * An SVG picture of the app that holds `<text>`, fitted into its frame. On iOS `Image` hands such files to the system's
 * own decoder, which can't be counted on for texts.
 */
export const WordedPicture = ({ source, ...props }: Props) =>
  hostOS() === 'ios' && typeof source === 'number' ? (
    <Drawing key={source} source={source} {...props} />
  ) : (
    <Image source={source} {...props} contentFit="contain" />
  );
