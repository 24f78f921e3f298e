import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { navigateAction } from '@/app/navigation/navigationActions';
import type { Route } from '@/app/navigation/routes';
import type { AppDispatch } from '@/app/store/types/RootState';
import { useParams } from '@/screens/shared/useParams';

export interface Editing {
  /** The page was opened from the summary, to change one value. */
  goalsFlag: boolean;
}

/** Whether a page was opened from the summary to change one value, and how it then goes on: back to it. */
export function useEditing() {
  const dispatch = useDispatch<AppDispatch>();
  const navigation = useNavigation();
  const { goalsFlag = false } = useParams<'Steps'>();
  return {
    isEditing: goalsFlag,
    goOn(next: Route): void {
      if (goalsFlag) navigation.goBack();
      else dispatch(navigateAction(next));
    },
  };
}
