/*
 * Draws a card with a hint about aliases from one list of translated texts. The caller may set its
 * size and margins, and the rest of the look is fixed. It keeps no state and reports nothing back.
 */
import { StyleSheet, Text, View, type DimensionValue } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { Icon, mixin, themes } from '@/ui';

interface AliasHintPopupProps {
  modalWidth?: DimensionValue;
  modalHeight?: DimensionValue;
  /**
   * Both margins are used as given and are not scaled by `zoom`, unlike the paddings of the card.
   */
  modalMarginTop?: number;
  modalMarginLeft?: number;
}

/** What the alias on the scale is for, and which ones the scale can show. */
export function AliasHintPopup({
  modalWidth = '60%',
  modalHeight = '40%',
  modalMarginTop = 0,
  modalMarginLeft = 0,
}: AliasHintPopupProps) {
  // The order of the translated list matters: the first text is the purpose, the second the
  // introduction, and whatever follows becomes a dotted line. Each rule is also its own React key,
  // so no two may be equal.
  const [purpose, introduction, ...rules] = i18n.t('aliasHintPopup');
  const place = {
    width: modalWidth,
    height: modalHeight,
    marginTop: modalMarginTop,
    marginLeft: modalMarginLeft,
  };
  return (
    <View role="note" style={[styles.card, place]}>
      {hostOS() === 'android' && <Icon name="ioniconClose" size={zoom(16)} style={styles.close} />}
      <Icon name="aboutUs" size={30} color={themes.color.red} />
      <Text style={styles.text}>{purpose}</Text>
      <Text style={[styles.text, styles.bold]}>{introduction}</Text>
      <View>
        {rules.map((rule) => (
          <View key={rule} style={styles.rule}>
            <View style={styles.dot} />
            <Text style={styles.text}>{rule}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Has to stand before `styles`, which calls `zoom` while the module loads. The component above may
 * use both, as it runs later.
 */
const { zoom } = mixin;
const size = 13;
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(6),
    padding: zoom(14),
    borderRadius: zoom(14),
    backgroundColor: themes.color.white,
    boxShadow: '0 6px 26px rgba(32, 35, 44, 0.2)',
  },
  close: { position: 'absolute', top: zoom(8), right: zoom(8) },
  text: { ...mixin.regularFont(size), lineHeight: zoom(size + 4), textAlign: 'center' },
  bold: themes.face.Bold,
  rule: { flexDirection: 'row', alignItems: 'center', gap: zoom(8) },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: themes.color.black },
});
