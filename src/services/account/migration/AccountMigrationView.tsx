import { StyleSheet, View } from 'react-native';
import { NavigationButtons } from '@/ui/basics/NavigationButtons';
import { BoldText, RegularText } from '@/ui/charts/textFaces';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';

export interface MigrationStep {
  title?: string;
  content?: string;
  content1?: string;
  /** Up to three lines. */
  subItems?: string[];
  middleTitle?: string;
  isVisibleCancel?: boolean;
}

interface AccountMigrationViewProps extends MigrationStep {
  onConfirm: () => void;
  onCancel?: () => void;
}

/** One step on the way of someone's data, over the whole screen. */
export const AccountMigrationView = ({
  title,
  content,
  content1,
  subItems = [],
  middleTitle,
  isVisibleCancel = true,
  onConfirm,
  onCancel,
}: AccountMigrationViewProps) => (
  <View role="alertdialog" aria-modal style={styles.page}>
    {title && <BoldText style={[styles.text, styles.title]}>{title}</BoldText>}
    {content && <RegularText style={styles.text}>{content}</RegularText>}
    {content1 && <RegularText style={styles.text}>{content1}</RegularText>}
    <View>
      {subItems.slice(0, 3).map((item) => (
        <RegularText key={item} style={[styles.text, styles.item]}>
          {item}
        </RegularText>
      ))}
    </View>
    {middleTitle && <BoldText style={[styles.text, styles.middle]}>{middleTitle}</BoldText>}
    <NavigationButtons
      cancel={isVisibleCancel}
      confirm
      onOK={onConfirm}
      onCancel={onCancel}
      style={styles.buttons}
    />
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: mixin.zoom(16),
    paddingHorizontal: mixin.zoom(36),
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
  text: {
    color: themes.color.normalTextColor,
    fontSize: mixin.zoom(16),
    lineHeight: mixin.zoom(23),
    textAlign: 'center',
  },
  title: {
    fontSize: mixin.zoom(22),
    lineHeight: mixin.zoom(30),
    textAlign: 'left',
  },
  item: { textAlign: 'left' },
  middle: {
    fontSize: mixin.zoom(28),
    lineHeight: mixin.zoom(36),
    letterSpacing: 2,
  },
  buttons: { marginTop: mixin.zoom(16) },
});
