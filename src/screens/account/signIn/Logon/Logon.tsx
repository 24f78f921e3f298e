import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/app/store/types/RootState';
import { emailRegisterAction } from '@/services/account/signIn/emailRegisterAction';
import { loginType } from '@/services/account/signIn/loginType';
import { EntryPage } from '../EntryPage';

/** Makes the account, once the profile has been entered. */
export function Logon() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  return (
    <EntryPage
      isNewPassword
      onBack={() => navigation.goBack()}
      onEnter={(email, password) => void dispatch(emailRegisterAction(email, password))}
      onService={(enter) => void dispatch(enter(loginType.registerWithProfile))}
    />
  );
}
