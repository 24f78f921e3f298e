import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { i18n } from '@/i18n/i18n';
import { Touchable } from '../basics/Touchable';
import { Icon } from '../icons/Icon';
import { mixin } from '../theme/mixin';
import { themes } from '../theme/themes';
import { Held } from './Held';

interface SwipeRowProps {
  /** The row closes by itself at the press. */
  onDelete: () => void;
  /** As a function it is told whether the button is uncovered. */
  children: ReactNode | ((isOpen: boolean) => ReactNode);
}

/** A row that is swiped to the left to uncover its delete button. */
export function SwipeRow({ onDelete, children }: SwipeRowProps) {
  const row = useRef<SwipeableMethods>(null);
  const [isOpen, setIsOpen] = useState(false);
  const [isMoved, setIsMoved] = useState(false);
  const label = i18n.t('buttonTitle.delete');
  const remove = () => {
    row.current?.close();
    onDelete();
  };
  return (
    <View>
      {/* Drawn under the row and not as its action: in a browser the actions never leave their opacity of 0. */}
      {isMoved && (
        <View style={styles.face}>
          <Icon name="ioniconClose" size={mixin.zoom(45)} color={themes.color.white} />
        </View>
      )}
      <Swipeable
        ref={row}
        friction={2}
        overshootRight={false}
        onSwipeableOpenStartDrag={() => setIsMoved(true)}
        onSwipeableWillOpen={() => setIsOpen(true)}
        onSwipeableWillClose={() => setIsOpen(false)}
        onSwipeableClose={() => setIsMoved(false)}
        renderRightActions={() => (
          <Touchable
            aria-hidden={!isOpen}
            accessibilityLabel={label}
            style={styles.button}
            onPress={isOpen ? remove : undefined}
          />
        )}
      >
        <Held isHeld={isMoved} style={styles.row}>
          {typeof children === 'function' ? children(isOpen) : children}
        </Held>
      </Swipeable>
    </View>
  );
}

const width = mixin.zoom(55);

const styles = StyleSheet.create({
  row: { backgroundColor: themes.color.white },
  button: { width },
  face: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#dd424b',
  },
});
