import { createContext, type ComponentProps } from 'react';
import { ScrollView, StyleSheet, Text, View, type ScrollViewProps } from 'react-native';
import { openOutside } from '@/platform/links';
import { Icon, mixin, Switch, themes, Touchable } from '@/ui';
import { formStyles } from './styles';

const { zoom } = mixin;

interface FormPageProps extends ScrollViewProps {
  /** Asked before a popup opens. */
  mayOpen?: () => Promise<boolean>;
}

export const MayOpen = createContext<FormPageProps['mayOpen']>(undefined);

/** The rows of a page, which scroll where the phone is too small for them. */
export const FormPage = ({ mayOpen, ...props }: FormPageProps) => (
  <MayOpen.Provider value={mayOpen}>
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
      {...props}
    />
  </MayOpen.Provider>
);

interface DisplayContentProps {
  label: string;
  value?: string | number | null;
}

/** A label and its value. A star marks a value that is still missing. */
export const DisplayContent = ({ label, value }: DisplayContentProps) => (
  <View style={formStyles.row}>
    <Text style={[formStyles.label, label.length > 15 ? styles.longLabel : styles.whole]}>
      {label}
    </Text>
    <View style={styles.value}>
      {!value && <Text style={styles.missing}>{' * '}</Text>}
      <View style={[formStyles.box, styles.yielding]}>
        <View style={styles.usualWidth} />
        <Text numberOfLines={1} style={formStyles.value}>
          {value ?? ''}
        </Text>
      </View>
    </View>
  </View>
);

export const SwitchContent = ({
  label,
  ...control
}: { label: string } & ComponentProps<typeof Switch>) => (
  <View style={formStyles.row}>
    <Text style={[formStyles.label, label.length > 20 && { width: zoom(150) }]}>{label}</Text>
    <View style={formStyles.switch}>
      <Switch accessibilityLabel={label} {...control} />
    </View>
  </View>
);

interface LinkRowProps {
  label: string;
  /** Opened outside the app, in place of `onPress`. */
  url?: string;
  onPress?: () => void;
}

export const LinkRow = ({ label, url, onPress }: LinkRowProps) => (
  <Touchable
    style={formStyles.row}
    accessibilityLabel={label}
    onPress={() => (url ? void openOutside(url) : onPress?.())}
  >
    <Text style={styles.link}>{label}</Text>
    <Icon name="linkArrow" size={zoom(24)} />
  </Touchable>
);

const styles = StyleSheet.create({
  page: { paddingBottom: zoom(24), paddingRight: 1 },
  longLabel: { width: zoom(100) },
  whole: { flexShrink: 0, maxWidth: '55%' },
  value: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  yielding: { flexShrink: 1, minWidth: 0 },
  // Unlike a least width of the box, this gives way to a long label.
  usualWidth: { width: zoom(88) - 2 },
  missing: mixin.boldFont(themes.fontSize.small, themes.color.red),
  link: { ...mixin.mediumFont(18), lineHeight: mixin.line(18, 22), flexShrink: 1 },
});
