import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { halvoVersion } from '@/services/firmware/families/lettered';
import { NavigationButtons, SafeAreaView } from '@/ui';
import { NumberedLine } from '@/ui/basics/NumberedLine';
import { useClosing } from '@/ui/overlays/useClosing';
import { mixin } from '@/ui/theme/mixin';
import { themes } from '@/ui/theme/themes';

interface FirmwareUpdateNoticeProps {
  /** The offer in small letters, such as "halvo version 2.0(57)". */
  info?: string;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Version and build of a Halvo; before its firmware was read, those that most of them have. */
function installedIn(firmware: unknown): { version: string; build: number } {
  if (typeof firmware !== 'string' || !firmware) return { version: '1.7', build: 44 };
  const { main, build } = halvoVersion(firmware);
  return { version: main.toFixed(1), build: Math.round(10 * build) };
}

const Step = ({ text }: { text: string }) => <NumberedLine text={text} style={styles.text} />;

/** What the owner of a Halvo has to know before version 2.0. */
export function FirmwareUpdateNotice({ info, onConfirm, onCancel }: FirmwareUpdateNoticeProps) {
  useClosing(onCancel);
  const { firmwareInformation } = useSelector(({ local }: RootState) => local);
  const installed = installedIn(firmwareInformation);
  const newBuild = info === undefined ? '50' : (/\((.*?)\)/.exec(info)?.[1] ?? '');
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          {i18n.t('FUI_TITLE')}
        </Text>
        <Text style={styles.text}>
          {`${i18n.t('FUI_CUR_FW')}${installed.version} build ${installed.build}`}
        </Text>
        <Text style={styles.text}>{`${i18n.t('FUI_NEW_FW')}2.0 build ${newBuild}`}</Text>
        <Text style={styles.text}>{i18n.t('FUI_SENT_10')}</Text>
        {installed.version !== '2.0' && (
          <>
            <Text style={styles.paragraph}>{i18n.t('FUI_PARA_1')}</Text>
            <Text style={styles.paragraph}>{i18n.t('FUI_PARA_2')}</Text>
            <Step text={i18n.t('FUI_SENT_1')} />
            <Step text={i18n.t('FUI_SENT_2')} />
            <Step text={i18n.t('FUI_SENT_3')} />
          </>
        )}
        <Text style={styles.paragraph}>{i18n.t('FUI_PARA_3')}</Text>
        <Step text={i18n.t('FUI_SENT_5')} />
        <Step text={i18n.t('FUI_SENT_6')} />
        <Step text={i18n.t('FUI_SENT_7')} />
        <Step text={i18n.t('FUI_SENT_8')} />
        <Step text={i18n.t('FUI_SENT_9')} />
      </ScrollView>
      <NavigationButtons
        confirm
        cancel
        style={styles.buttons}
        onOK={onConfirm}
        onCancel={onCancel}
      />
    </SafeAreaView>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: themes.color.white },
  content: { padding: zoom(25), gap: zoom(8) },
  title: {
    ...mixin.boldFont(20),
    lineHeight: zoom(26),
    textAlign: 'center',
    marginBottom: zoom(10),
  },
  paragraph: { ...mixin.mediumFont(15), lineHeight: zoom(20), marginTop: zoom(12) },
  text: { ...mixin.lightFont(14), lineHeight: zoom(19) },
  buttons: { marginVertical: zoom(14) },
});
