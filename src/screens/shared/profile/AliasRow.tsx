import type { ComponentProps } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { AppDispatch, RootState } from '@/app/store/types/RootState';
import { changeName } from '@/services/account/profile/changeName';
import { mixin } from '@/ui';
import { AliasHintPopup } from '../AliasHintPopup';
import { EditContent, PopupFormItem } from '../form';
import { aliasField, keptOfAlias } from './aliasField';

interface AliasRowProps extends Pick<
  ComponentProps<typeof AliasHintPopup>,
  'modalWidth' | 'modalHeight'
> {
  /** Of the popup. */
  width?: number;
}

export function AliasRow({ width, modalWidth = '100%', modalHeight = 'auto' }: AliasRowProps) {
  const dispatch = useDispatch<AppDispatch>();
  const alias = useSelector(({ iot }: RootState) => iot.tarvel.extraProfile.pseudonym);
  return (
    <PopupFormItem
      label="alias"
      value={alias}
      width={width}
      component={EditContent}
      {...aliasField()}
      spaceNotAllowed
      onChangeText={keptOfAlias}
      hintComponent={
        <AliasHintPopup {...{ modalWidth, modalHeight }} modalMarginTop={mixin.zoom(12)} />
      }
      onConfirm={(pseudonym) => void dispatch(changeName({ pseudonym }))}
    />
  );
}
