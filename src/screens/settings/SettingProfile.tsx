/*
 * Shows the account's avatar, names, email and password as rows of one form and turns that form
 * into a side tab. The values come from the store, and each edit goes out as a dispatched action,
 * so no draft is kept here. Which rows appear depends on the account and on the device: the email
 * needs a non-empty address, the password needs an account that isn't third-party, and the last
 * rows follow the device category.
 */
import { StyleSheet, Text } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { EARBUDS, IOT_DEVICES, TARVEL } from '@/app/config/categories';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { EditContent, FormPage, PasswordEditor, PopupFormItem } from '@/screens/shared/form';
import { AliasRow } from '@/screens/shared/profile/AliasRow';
import { changeName } from '@/services/account/profile/changeName';
import { changePassword } from '@/services/account/profile/changePassword';
import { createNewAvatar } from '@/services/account/profile/createNewAvatar';
import { mixin } from '@/ui';
import { AvatarEditor } from './profile/AvatarEditor';
import { PersonRows } from '@/screens/shared/profile/PersonRows';
import { sideTab } from './sideTab';

const { zoom } = mixin;

/** A row changes once the account service has taken its new value. */
function Profile() {
  const dispatch = useDispatch<AppDispatch>();
  const { email, isThirdParty } = useSelector(({ account }: RootState) => account);
  // Each name row sends just its own field, so one call of changeName carries either firstName or
  // lastName and not both.
  const { avatar, firstName, lastName } = useSelector(({ local }: RootState) => local.profile);
  // With EARBUDS the person rows are left out. With IOT_DEVICES they get isForScale as true, and
  // AliasRow joins them if the product is TARVEL as well. Other categories get the person rows
  // with isForScale as false.
  const category = useSelector(({ local }: RootState) => local.deviceCategory);
  const product = useSelector(({ iot }: RootState) => iot.product);
  // Goes to changePassword as its second argument, which leaves it to that service when the
  // success screen is opened.
  const confirmChange = () => dispatch(navigateAction('ChangePasswordSuccess'));
  return (
    <FormPage>
      <AvatarEditor
        value={{ uri: avatar }}
        onConfirm={(picture) => void dispatch(createNewAvatar(picture))}
      />
      {Boolean(email) && (
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
      )}
      <PopupFormItem
        label="name"
        value={firstName}
        component={EditContent}
        onConfirm={(name) => void dispatch(changeName({ firstName: name }))}
      />
      <PopupFormItem
        label="surname"
        value={lastName}
        component={EditContent}
        onConfirm={(name) => void dispatch(changeName({ lastName: name }))}
      />
      {category === IOT_DEVICES && product === TARVEL && <AliasRow />}
      {!isThirdParty && (
        <PopupFormItem
          label="password"
          displayValue="******"
          component={PasswordEditor}
          onConfirm={(password) => void dispatch(changePassword(password, confirmChange))}
        />
      )}
      {category !== EARBUDS && <PersonRows isForScale={category === IOT_DEVICES} />}
    </FormPage>
  );
}

export const SettingProfile = sideTab(Profile, () => ({
  tabBarIconName: 'user1',
  tabBarColor: '#d80c56',
  tabBarLabel: i18n.t('PROFILE'),
}));

const styles = StyleSheet.create({
  email: {
    ...mixin.regularFont(12),
    lineHeight: zoom(16),
    marginVertical: zoom(6),
    opacity: 0.5,
    textAlign: 'right',
  },
});
