/*
 * Lists the preset answers with a bin beside each, and a plus button to write another.
 * usePresetAnswers owns the list and the talk with the watch; this page passes its add to the edit
 * page and calls its remove once the question is confirmed. Nothing here alters the list, so a row
 * comes or goes when the hook sets new answers.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { Icon, mixin, themes } from '@/ui';
import { usePageAlert } from '@/ui/alerts/useAlert';
import { FullPage } from '../parts/FullPage';
import { useClose, useCloseWithoutWatch } from '@/screens/shared/useClose';
import type { AnswersEditParams } from './AnswersEdit';
import { usePresetAnswers, type PresetAnswer } from './usePresetAnswers';

/** The replies that a Halvo offers when a text message comes in. */
export function AnswersHome() {
  const dispatch = useDispatch<AppDispatch>();
  const ask = usePageAlert();
  const close = useClose();
  const { answers, isAsked, add, remove } = usePresetAnswers();
  useCloseWithoutWatch();

  const write = () => {
    // The edit page gets the count as it is at this moment, and its onBack is the add of this
    // page's hook.
    const params: AnswersEditParams = { onBack: add, answersLen: answers.length };
    dispatch(navigateAction('AnswersEdit', { params }));
  };
  const askToDelete = (answer: PresetAnswer) =>
    ask({
      labels: i18n.t('DO_YOU_WANT_DELETE_THE_SELECTED_PRESET_ANSWER'),
      cancel: true,
      confirm: true,
      // The list may have been read anew, with fresh ids, while the question stood; remove then
      // looks for the same text. It also reports its own failures, so none is caught here.
      onConfirm: () => void remove(answer),
    });

  const addButton = (
    <Icon
      name="add"
      size={zoom(56)}
      accessibilityLabel={i18n.t('ADD_PRESET_ANSWER')}
      onPress={write}
    />
  );
  // An empty list can mean that the watch hasn't answered yet, so the invitation waits for
  // isAsked. It shows after a failed first reading too.
  return (
    <FullPage title={i18n.t('CREATE_YOUR_PRESET_ANSWERS')} onClose={close}>
      {answers.length === 0 ? (
        isAsked && (
          <View style={styles.empty}>
            <Text style={styles.invitation}>{i18n.t('ADD_PRESET_ANSWER')}</Text>
            {addButton}
          </View>
        )
      ) : (
        <>
          <ScrollView contentContainerStyle={styles.list}>
            {answers.map((answer) => (
              <View key={answer.id} style={styles.row}>
                <Text style={styles.answer}>{answer.answerText}</Text>
                <Icon
                  name="trash"
                  size={zoom(24)}
                  color={red}
                  accessibilityLabel={`${i18n.t('buttonTitle.delete')}: ${answer.answerText}`}
                  onPress={() => askToDelete(answer)}
                />
              </View>
            ))}
          </ScrollView>
          <View style={styles.overList}>{addButton}</View>
        </>
      )}
    </FullPage>
  );
}

const { zoom } = mixin;
const { red, gray, white, black } = themes.color;
const { middle } = themes.fontSize;

/**
 * The button reaches 88 above the bottom (32 + 56), so the 110 under the list lets the last row
 * scroll clear of it. The radius of 28 is half the icon's 56, which makes the white ground round.
 */
const styles = StyleSheet.create({
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: zoom(20),
    paddingHorizontal: zoom(30),
    paddingBottom: zoom(80),
  },
  invitation: { ...mixin.regularFont(18, black, 1), lineHeight: zoom(24), textAlign: 'center' },
  list: { paddingHorizontal: zoom(30), paddingBottom: zoom(110) },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: zoom(16),
    paddingVertical: zoom(16),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: gray,
  },
  answer: { ...mixin.regularFont(middle), flex: 1, lineHeight: zoom(middle + 6) },
  overList: {
    position: 'absolute',
    bottom: zoom(32),
    alignSelf: 'center',
    borderRadius: zoom(28),
    backgroundColor: white,
  },
});
