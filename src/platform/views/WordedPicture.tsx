import { Image, type ImageProps } from 'expo-image';
import { useEffect, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { drawingOf } from './drawingOf';

interface WordedPictureProps extends Pick<ImageProps, 'source' | 'style' | 'alt'> {
  /** For its words, in place of the file's own. */
  fontFamily?: string;
}

const signs: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" };

/** What the picture says, line after line. */
const wordsOf = (xml: string): string =>
  [...xml.matchAll(/<text[^>]*>(.*?)<\/text>/gs)]
    .map(([, line = '']) => line.replace(/<[^>]*>/g, ''))
    .join(' ')
    .replace(/&(\w+);/g, (entity, name: string) => signs[name] ?? entity);

/**
 * An SVG picture of the app that holds `<text>`, fitted into its frame. `Image` hands such files to the system, which
 * knows none of the app's faces, and on iOS can't be counted on for texts at all.
 */
export const WordedPicture = (props: WordedPictureProps) => (
  <Drawing key={String(props.source)} {...props} />
);

function Drawing({ source, style, alt, fontFamily }: WordedPictureProps) {
  const [xml, setXml] = useState<string>();
  const [isUnreadable, setIsUnreadable] = useState(false);
  useEffect(() => void drawingOf(source).then(setXml, () => setIsUnreadable(true)), [source]);

  if (isUnreadable) return <Image source={source} style={style} alt={alt} contentFit="contain" />;
  const faced = fontFamily
    ? xml?.replaceAll(/font-family="[^"]*"/g, `font-family="${fontFamily}"`)
    : xml;
  return (
    <View
      style={style as ViewStyle}
      accessible
      role="img"
      aria-label={[alt, xml && wordsOf(xml)].filter(Boolean).join(': ')}
    >
      {faced && <SvgXml xml={faced} width="100%" height="100%" />}
    </View>
  );
}
