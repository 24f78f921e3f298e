/*
 * Drives the firmware transfer to one earbud and shows how it goes. updateEarbud starts when the
 * page mounts and reports partial changes, which are merged into one view; that view decides
 * between the running progress, the success page and the failure page. A second callback resets
 * navigation to the right earbud's page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { earbudsUpdatePictures as pictures } from '@/app/config/pictures';
import { resetAction } from '@/app/navigation/navigationActions';
import { stateStore } from '@/app/store/stateStore';
import { i18n } from '@/i18n/i18n';
import { Advice } from '@/screens/shared/update/Advice';
import { HowFar } from '@/screens/shared/update/HowFar';
import { useBackKey } from '@/screens/shared/useBackKey';
import { updateEarbud } from '@/services/earbuds/updateEarbud';
import { notBegun, UPDATE_STATE, type UpdateView } from '@/services/firmware/updateState';
import { mixin, NavigationButtons } from '@/ui';
import { CentredText } from '@/ui/basics/CentredText';
import { StepPage, Steps, stepStyles } from './StepPage';
import { leaveUpdate, useSide } from './steps';

const { DOWNLOADING, UPDATING, SUCCESS, FAILED } = UPDATE_STATE;

/**
 * Shared by both end pages; its OK and their close button lead to the same reset to OryneOTAMain.
 */
const confirm = <NavigationButtons confirm onOK={leaveUpdate} />;

const Succeeded = () => (
  <StepPage
    title={i18n.t('UPDATESUCCESS')}
    picture={pictures.both}
    onClose={leaveUpdate}
    buttons={confirm}
  >
    <CentredText style={stepStyles.heading}>{i18n.t('OryneAlertUpToDate')}</CentredText>
    <Steps
      lines={[
        i18n.t('OryneInviteFollowing'),
        i18n.t('OrynePutInChargingCase'),
        i18n.t('OrynWait15Seconds'),
        i18n.t('OryneTakeOut'),
      ]}
    />
    <Text style={stepStyles.heading}>{i18n.t('OryneAllSet')}</Text>
  </StepPage>
);

const Failed = () => (
  <StepPage
    title={i18n.t('FUI_TITLE')}
    picture={pictures.earbuds}
    onClose={leaveUpdate}
    buttons={confirm}
  >
    <CentredText style={stepStyles.text}>{i18n.t('UPDATE_FAILED_NOTE')}</CentredText>
    <View style={styles.wide}>
      <Advice lines={[i18n.t('UPDATE_FAILED_MSG_1')]} />
    </View>
  </StepPage>
);

/** Downloads the package for the left earbud, and installs it on either. */
export function OryneOTAProgress() {
  const side = useSide();
  // Holds until the first report: the left earbud begins with DOWNLOADING, the other with
  // UPDATING, as the package is fetched on the left one's turn.
  const [view, setView] = useState<UpdateView>({
    ...notBegun,
    updateState: side === 'left' ? DOWNLOADING : UPDATING,
  });
  // The empty list starts one transfer per mount, and what updateEarbud returns becomes the
  // cleanup. Merging in the function form keeps both of two reports that come between renders.
  useEffect(
    () =>
      updateEarbud(
        (change) => setView((before) => ({ ...before, ...change })),
        () => stateStore.dispatch(resetAction('OryneOTAPutOutDeviceRight')),
      ),
    [],
  );
  const { updateState, downloadProgress, updateProgress, isSilent } = view;
  const isUpdating = updateState === UPDATING;
  // Undefined during an install that isn't silent, so StepPage draws no close button. A download
  // or a silent install can be left.
  const onClose = !isUpdating || isSilent ? leaveUpdate : undefined;
  // Stays above the early returns, or the number of hooks would differ between renders.
  useBackKey(onClose);

  if (updateState === SUCCESS) return <Succeeded />;
  if (updateState === FAILED) return <Failed />;
  // With the state as its key, HowFar is mounted anew when the download gives way to the install.
  return (
    <StepPage
      title={isUpdating ? i18n.t('FUI_TITLE') : i18n.t('DOWNLOADING')}
      line={i18n.t('updateMsgBottom.b')}
      picture={pictures[side]}
      onClose={onClose}
    >
      <HowFar key={updateState} {...(isUpdating ? updateProgress : downloadProgress)} />
      <CentredText style={stepStyles.text}>{i18n.t('updateMsgBottom.a')}</CentredText>
      <View style={styles.wide}>
        <Advice
          lines={[
            i18n.t('UPDATE_RECOMMEND_MSG_1'),
            i18n.t('UPDATE_RECOMMEND_MSG_2'),
            i18n.t('UPDATE_RECOMMEND_MSG_3'),
          ]}
        />
      </View>
    </StepPage>
  );
}

/**
 * The negative margin undoes the horizontal padding of StepPage's scroll content, so both must
 * change together.
 */
const styles = StyleSheet.create({
  // The card brings its own margins.
  wide: { alignSelf: 'stretch', marginHorizontal: -mixin.zoom(24) },
});
