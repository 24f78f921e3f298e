import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { i18n, Icon, mixin, SafeAreaView, screenStyles, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import type { SafeAreaViewProps } from '@/ui/layout/SafeAreaView';

const GROWTH_MS = 20_000;

interface StoreCardFrameProps extends SafeAreaViewProps {
  color?: string;
  text: string;
  /** Builds the lower part for the window's width. */
  content: (width: number) => ReactNode;
}

const StoreCardFrame = ({
  color = themes.color.black,
  text,
  content,
  ...rest
}: StoreCardFrameProps) => (
  <SafeAreaView style={styles.frame} {...rest}>
    <Icon name="wfdown" size={80} color={color} />
    <CentredText style={[styles.text, { color }]}>{text}</CentredText>
    {content(screenStyles.width)}
  </SafeAreaView>
);

export const DownloadConfirmCard = (props: { onConfirm: () => void; close: () => void }) => (
  <StoreCardFrame
    text={i18n.t('storeAskDownload')}
    content={(width) => (
      <View style={[styles.buttons, { width: width / 2 }]}>
        <Icon name="confirm" size={40} onPress={props.onConfirm} />
        <Icon name="close" size={40} onPress={props.close} />
      </View>
    )}
  />
);

interface DownloadProgressCardProps {
  /** Starts the work. */
  download: (onDone: () => void, onFail: () => void) => void;
  close: () => void;
}

/** Downloads once it is shown. Its bar runs by time, not by bytes. */
export function DownloadProgressCard({ download, close }: DownloadProgressCardProps) {
  const [bar] = useState(() => new Animated.Value(0.05 * screenStyles.width));
  const start = useEffectEvent(() => {
    const runTo = (part: number, duration: number) =>
      Animated.timing(bar, { toValue: part * screenStyles.width, ...mixin.animate(duration) });
    runTo(0.8, GROWTH_MS).start();
    download(
      () => runTo(1, 300).start(close),
      () => {
        bar.stopAnimation();
        close();
      },
    );
  });
  useEffect(() => start(), []);
  return (
    <StoreCardFrame
      text={i18n.t('storeDownloading')}
      content={(width) => (
        <>
          <View role="progressbar" style={[styles.track, { width: 0.8 * width }]}>
            <Animated.View style={[styles.bar, { width: bar }]} />
          </View>
          <CentredText style={styles.hint}>{i18n.t('storeFindDownload')}</CentredText>
        </>
      )}
    />
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: zoom(24), paddingHorizontal: zoom(25) },
  text: { ...mixin.regularFont(21, undefined, 1), lineHeight: mixin.line(21, 25) },
  hint: { ...mixin.regularFont(15), lineHeight: zoom(20) },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  track: {
    height: 14,
    overflow: 'hidden',
    borderRadius: 7,
    borderWidth: 1,
    borderColor: themes.color.borderColor,
  },
  bar: { height: '100%', backgroundColor: themes.color.red },
});
