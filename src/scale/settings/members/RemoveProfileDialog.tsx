import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n/i18n';
import { mixin, NavigationButtons, themes } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { OverAll } from '../pieces';
import { LARGE, MemberCircle } from './MemberCircle';

interface RemoveProfileDialogProps {
  /** Of the person's badge. */
  title: string;
  index: number;
  question: 'removeProfileAlert' | 'removeOtherProfileAlert' | 'deleteAdminAlert';
  onCancel: () => void;
  onOK: () => void;
}

/** Asks before somebody's profile leaves the scale. */
export const RemoveProfileDialog = ({
  title,
  index,
  question,
  ...buttons
}: RemoveProfileDialogProps) => (
  <OverAll>
    <View role="alertdialog" aria-modal style={styles.page}>
      <MemberCircle title={title} index={index} size={LARGE} />
      <CentredText style={styles.question}>{i18n.t(question)}</CentredText>
      <NavigationButtons cancel confirm {...buttons} />
    </View>
  </OverAll>
);

const { zoom } = mixin;

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themes.color.white,
  },
  question: {
    ...mixin.regularFont(21, themes.color.normalTextColor, 1),
    lineHeight: zoom(28),
    margin: zoom(30),
  },
});
