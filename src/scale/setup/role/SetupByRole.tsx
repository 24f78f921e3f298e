/*
 * Lets a person choose between setting up a scale as its master and joining one as a member, or
 * skip both. A choice passes two gates before `chooseRole` is dispatched: the profile must hold
 * what weighing needs, and there must be an alias. A missing profile leads to its own page, a
 * missing alias opens the dialog, with the role kept in `wanted` meanwhile. The alias is looked up
 * when the page opens, and a choice waits for that answer.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { scalePictures, scaleViewPictures } from '@/app/config/pictures';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import type { ScaleRole } from '@/app/store/types/tarvel';
import { whileLoading } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';
import { getExtraProfileAction } from '@/scale/services/state/profile';
import { storeTarvelUserInfo } from '@/scale/services/state/writers';
import { OnboardingContainer } from '@/screens/account/OnboardingContainer';
import { topMainStyles } from '@/screens/account/onboardingStyles';
import { useWhenInFront } from '@/screens/shared/useGoOn';
import { useParams } from '@/screens/shared/useParams';
import { showHome } from '@/services/pairing/selectCategory';
import { mixin, SkipButton, themes } from '@/ui';
import { BorderedButton } from '../BorderedButton';
import { ScaleSignUpProgress } from '../ScaleSignUpProgress';
import { Illustration, Line } from '../SetupPage';
import { showCard } from '../showCard';
import { canBeWeighed, chooseRole, saveAlias } from './chooseRole';
import { PseudonymDialog } from './PseudonymDialog';

/** How a person comes to a scale. What it must know of them and they haven't told yet, they are asked first. */
export function ScaleRoleSelectionPage() {
  const dispatch = useDispatch<AppDispatch>();
  const { getState } = useStore<RootState>();
  const navigation = useNavigation();
  const whenInFront = useWhenInFront();
  const { goBack } = useParams<'SetupByRole'>();
  const isInvited = useSelector(({ iot }: RootState) => iot.tarvel.userInfo.isInvitedUser);
  /** The role that waits for an alias. */
  const [wanted, setWanted] = useState<ScaleRole>();

  /** The alias may be known to the service alone. */
  const aliasRead = useRef<Promise<unknown>>(undefined);
  // Asks the service if the store has no alias. A failure is swallowed, so the waiting promise
  // never rejects and the person is asked for an alias instead.
  useEffect(() => {
    if (!getState().iot.tarvel.extraProfile.pseudonym)
      aliasRead.current = dispatch(getExtraProfileAction()).catch(noop);
  }, [dispatch, getState]);

  // The role pressed before isn't kept: after filling in the profile the person chooses again, and
  // the checks start anew.
  function askForProfile() {
    const lines = [
      { value: i18n.t('userProfile'), styles: styles.bold },
      i18n.t('missProfileHint'),
    ];
    showCard(lines, () => dispatch(navigateAction('InputProfile')));
  }

  async function choose(role: ScaleRole) {
    // With an alias in the store from the start the ref is undefined, and there is nothing to wait
    // for.
    await whileLoading(() => aliasRead.current);
    whenInFront(() => {
      // Read after the wait, not before, since the alias may have arrived in the meantime. The
      // profile is checked first: someone without a weight and an alias sees the card, and the
      // dialog not until a later press.
      const { local, iot } = getState();
      if (!canBeWeighed(local.profile)) askForProfile();
      else if (iot.tarvel.extraProfile.pseudonym) dispatch(chooseRole(role));
      else setWanted(role);
    });
  }

  // Clearing `wanted` is what hides the dialog, as its visibility is derived from it.
  function closeDialog() {
    dismissKeyboard();
    setWanted(undefined);
  }

  // The role is chosen after the service has taken the alias; if it answers otherwise, the person
  // stays here and can press again. Saving takes time, so the page's place in front is checked
  // once more.
  async function chooseAs(pseudonym: string, role: ScaleRole) {
    if (await dispatch(saveAlias(pseudonym))) whenInFront(() => dispatch(chooseRole(role)));
  }

  // Skipping also gives up an invitation, so that the next visit offers both roles again. The
  // `goBack` param decides between the page before and home.
  function skip() {
    dispatch(storeTarvelUserInfo({ isInvitedUser: false, invitationToken: '' }));
    if (goBack) navigation.goBack();
    else dispatch(showHome());
  }

  // Someone invited sees just the member's button, which agrees with `chooseRole`, where an
  // invitation outweighs the role passed in.
  return (
    <OnboardingContainer image={scaleViewPictures.backgroundOnly}>
      <View style={styles.content}>
        <View>
          <Text role="heading" style={styles.title}>
            {i18n.t('tarvel').toUpperCase()}
          </Text>
          <Line>{i18n.t('perfectHealthCompanion')}</Line>
        </View>
        <Illustration source={scalePictures.product} />
        <View style={styles.roles}>
          {!isInvited && (
            <BorderedButton
              title={i18n.t('setupRoleHint1')}
              onPress={() => void choose('master')}
            />
          )}
          <BorderedButton title={i18n.t('setupRoleHint2')} onPress={() => void choose('member')} />
        </View>
      </View>
      <View style={topMainStyles.bottomContainer}>
        <Text style={topMainStyles.h2}>{i18n.t('notHaveDevice')}</Text>
        <SkipButton
          size="small"
          onClick={skip}
          containerStyle={topMainStyles.skipButtonContainer}
        />
        <ScaleSignUpProgress />
      </View>
      <PseudonymDialog
        visible={wanted !== undefined}
        onCancel={closeDialog}
        onConfirm={(pseudonym) => {
          closeDialog();
          // Still the role from this render: `closeDialog` has only scheduled the change of state,
          // so closing first doesn't lose it.
          if (wanted) void chooseAs(pseudonym, wanted);
        }}
      />
    </OnboardingContainer>
  );
}

const { zoom } = mixin;
const styles = StyleSheet.create({
  content: {
    flex: 1,
    justifyContent: 'space-evenly',
    gap: zoom(12),
    paddingTop: zoom(52),
    paddingBottom: zoom(18),
    paddingHorizontal: zoom(24),
  },
  title: {
    ...mixin.lightFont(28, themes.color.normalTextColor, 4),
    lineHeight: zoom(40),
    textAlign: 'center',
  },
  roles: { gap: zoom(12) },
  bold: themes.face.Bold,
});
