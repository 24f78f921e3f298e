import { useNavigation, useRoute } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { AppDispatch } from '@/app/store/types/RootState';

/** Whether a page was opened from the summary to change one value, and how it then goes on: back to it. */
export function useEditing() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { goalsFlag = false } = { ...useRoute().params } as { goalsFlag?: boolean };
  return {
    isEditing: goalsFlag,
    goOn(next: string): void {
      if (goalsFlag) navigation.goBack();
      else dispatch(navigateAction(next));
    },
  };
}
