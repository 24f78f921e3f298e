import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';

/** Opens the next page, unless this one was left while it waited for something. */
export function useGoOn(): (route: string, params?: object) => void {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  return (route, params) => {
    if (navigation.isFocused()) dispatch(navigateAction(route, { params }));
  };
}
