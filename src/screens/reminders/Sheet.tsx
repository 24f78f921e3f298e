import type { PropsWithChildren } from 'react';
import { Text, View } from 'react-native';
import { Icon, mixin, ModalWrapper, SafeAreaView, themes } from '@/ui';
import { modalOverlayStyle, modalStyles } from './styles';

export interface SheetProps {
  visible?: boolean;
  onClose: () => void;
}

/** Drops from the top edge over the page. Its content is only there while it shows, so its owner holds what is chosen. */
export function Sheet({ visible = false, onClose, children }: PropsWithChildren<SheetProps>) {
  return (
    <ModalWrapper
      visible={visible}
      position="top"
      onRequestClose={onClose}
      style={modalStyles.sheet}
      overlayStyle={modalOverlayStyle}
    >
      <SafeAreaView forceInset={themes.forceInset.top} style={modalStyles.content}>
        {children}
      </SafeAreaView>
    </ModalWrapper>
  );
}

interface ValueSheetProps extends SheetProps {
  title: string;
  /** Called before `onClose`. */
  onConfirm: () => void;
}

/** A sheet with wheels under its title, between a way back and a confirm button. */
export function ValueSheet(props: PropsWithChildren<ValueSheetProps>) {
  const { visible, title, onClose, onConfirm, children } = props;
  const confirm = () => {
    onConfirm();
    onClose();
  };
  return (
    <Sheet visible={visible} onClose={onClose}>
      <View style={modalStyles.header}>
        <Icon name="prev" size={mixin.zoom(34)} onPress={onClose} />
        <Text role="heading" style={modalStyles.title}>
          {title}
        </Text>
        <Icon name="confirm" size={mixin.zoom(34)} onPress={confirm} />
      </View>
      {children}
    </Sheet>
  );
}
