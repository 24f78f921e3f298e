import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EARBUDS } from '@/app/config/categories';
import { navigateAction, resetAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState, StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { useWhenInFront } from '@/screens/shared/useGoOn';
import { registerOryneProfileAction } from '@/services/account/profile/registerOryneProfileAction';
import { Avatar as RoundPicture, Icon, mixin, themes } from '@/ui';
import { ownStyles } from '../../onboardingStyles';
import { SignUpProgress } from '../SignUpProgress';
import { StagePage } from '../../StagePage';

/** Earbuds ask for no more than names and a picture. */
const goOn =
  (toEarbuds: () => void): StoreOperation =>
  (dispatch, getState) => {
    if (getState().local.deviceCategory !== EARBUDS) dispatch(navigateAction('Gender'));
    else if (!getState().cache.profile.isThirdParty) dispatch(navigateAction('Logon'));
    else dispatch(registerOryneProfileAction()).then(toEarbuds, () => {});
  };

export function Avatar() {
  const dispatch = useDispatch<AppDispatch>();
  const whenInFront = useWhenInFront();
  const avatar = useSelector((state: RootState) => state.cache.avatar);
  const choose = () => dispatch(navigateAction('SelectPic'));
  const toEarbuds = () => whenInFront(() => dispatch(resetAction('SelectEarPhone')));
  const size = mixin.zoom(155);
  const label = i18n.t('chooseAvatar');
  return (
    <StagePage
      icon="user2"
      goesOn="next"
      progress={<SignUpProgress at="Avatar" />}
      onOK={() => dispatch(goOn(toEarbuds))}
    >
      {avatar ? (
        <RoundPicture source={avatar} size={size} onPress={choose} accessibilityLabel={label} />
      ) : (
        <Icon
          name="add"
          size={size}
          color={themes.color.red}
          onPress={choose}
          accessibilityLabel={label}
        />
      )}
      <Text style={[ownStyles.h1, styles.line]}>{label}</Text>
    </StagePage>
  );
}

const styles = StyleSheet.create({ line: { marginTop: mixin.zoom(24) } });
