import { isCorvik3, isHalvo, isTamsaPlus } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { UPDATE_STATE } from '@/services/firmware/updateState';

interface UpdateTexts {
  title: readonly string[];
  /** What happens to the watch meanwhile. */
  content?: string;
  note?: string;
  advice: readonly string[];
}

const { IDLE, DOWNLOADING, UPDATING, SUCCESS, FAILED } = UPDATE_STATE;

function procedure(type: string): string {
  if (isCorvik3(type)) return i18n.t('updateMsgBottom.c');
  if (isHalvo(type)) return i18n.t('UPDATE_NOTICE');
  const text = i18n.t('updateProcedureMsg');
  return isTamsaPlus(type) ? `${text}\n${i18n.t('updateProcedureAdditional')}` : text;
}

const underWay = (title: readonly string[], type: string): UpdateTexts => ({
  title,
  content: procedure(type),
  note: i18n.t('updateMsgBottom.a'),
  advice: [
    i18n.t('UPDATE_RECOMMEND_MSG_1'),
    i18n.t('UPDATE_RECOMMEND_MSG_2'),
    i18n.t('UPDATE_RECOMMEND_MSG_3'),
  ],
});

const texts: Record<UPDATE_STATE, (type: string) => UpdateTexts> = {
  [IDLE]: (type) => underWay(i18n.t('DOWNLOADING'), type),
  [DOWNLOADING]: (type) => underWay(i18n.t('DOWNLOADING'), type),
  [UPDATING]: (type) => underWay([i18n.t('FUI_TITLE')], type),
  [SUCCESS]: () => ({ title: i18n.t('UPDATESUCCESS'), advice: [] }),
  [FAILED]: (type) => ({
    title: [i18n.t('FUI_TITLE')],
    note: i18n.t('UPDATE_FAILED_NOTE'),
    advice: [
      i18n.t('UPDATE_FAILED_MSG_1'),
      i18n.t('UPDATE_FAILED_MSG_2'),
      ...(isHalvo(type) ? [i18n.t('UPDATE_FAILED_MSG_HALVO_1')] : []),
    ],
  }),
};

/** What the page says at that point of an update. */
export const updateTexts = (state: UPDATE_STATE, type: string): UpdateTexts => texts[state](type);
