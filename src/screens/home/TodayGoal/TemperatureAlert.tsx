import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { i18n } from '@/i18n/i18n';
import { AlertCardView } from '@/ui';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';
import { highTemperature } from './highTemperature';

const Card = ({ onOK }: { onOK: () => void }) => (
  <AlertCardView width="auto" icon="bodyTemperature" iconColor={themes.chartColor.red} onOK={onOK}>
    <Text style={styles.title}>{i18n.t('HIGH_BODY_TEMP_ALERT')}</Text>
    <Text style={styles.text}>{i18n.t('HIGH_BODY_TEMP_ALERT_SENT_1')}</Text>
    <Text style={styles.text}>{i18n.t('HIGH_BODY_TEMP_ALERT_SENT_2')}</Text>
  </AlertCardView>
);

/** Warns of a high body temperature over everything else, of each one once. */
export function TemperatureAlert() {
  const temperature = useSelector(highTemperature);
  const [shown, setShown] = useState({ temperature: 0, isOpen: false });
  if (temperature && temperature !== shown.temperature) setShown({ temperature, isOpen: true });

  const { isOpen } = shown;
  useEffect(() => {
    if (!isOpen) return;
    const close = () => setShown((last) => ({ ...last, isOpen: false }));
    return OverlayStack.show(<Card onOK={close} />).hide;
  }, [isOpen]);
  return null;
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  title: {
    ...mixin.boldFont(16, themes.chartColor.red),
    lineHeight: zoom(22),
    marginVertical: zoom(10),
    textAlign: 'center',
  },
  text: {
    ...mixin.regularFont(14),
    width: zoom(270),
    lineHeight: zoom(20),
    marginHorizontal: zoom(14),
    textAlign: 'center',
  },
});
