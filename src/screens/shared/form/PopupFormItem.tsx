import { useContext, type ComponentType, type ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { StringCatalogue, TextKey } from '@/i18n/catalogue';
import { i18n } from '@/i18n/i18n';
import { Menu, MenuTrigger } from '@/ui';
import type { EditorProps } from './EditorProps';
import { OptionList } from './OptionList';
import { Popup } from './Popup';
import { DisplayContent, MayOpen } from './rows';

export type SettingsLabel = Exclude<keyof StringCatalogue['settingsLabel'], 'Notification'>;

interface RowProps {
  label?: SettingsLabel;
  /** A ready text in place of `label`. */
  iLabel?: string;
  /** Shown in place of the value. */
  displayValue?: string | number;
  /** Of the popup, where it needs more than a label and a wheel do. */
  width?: number;
  /** Heard besides opening the popup. */
  onPress?: () => void;
}

/** Whatever else the editor asks for is handed on to it. */
type WithEditor<Props extends EditorProps<unknown, never>> = RowProps & {
  component: ComponentType<Props>;
  value?: NoInfer<Props['defaultValue']>;
} & NoInfer<Omit<Props, 'label' | 'closeMenu' | 'defaultValue'>>;

/** The texts of the options are those of `enumerable` under the row's label. */
interface WithOptions<Key extends string> extends RowProps {
  options: readonly Key[];
  value?: NoInfer<Key>;
  onConfirm: (key: NoInfer<Key>) => void;
  extraOptionsWrapperStyle?: StyleProp<ViewStyle>;
}

type Shown = string | number | undefined;
type AnyRow = RowProps & {
  component?: ComponentType<EditorProps<unknown>>;
  value?: unknown;
} & Partial<Omit<WithOptions<string>, 'value'>>;

/** A row that shows a label and a value, and opens an editor or a list of options. The page owns the value. */
export function PopupFormItem<Props extends EditorProps<unknown, never>>(
  props: WithEditor<Props>,
): ReactNode;
export function PopupFormItem<Key extends string>(props: WithOptions<Key>): ReactNode;
export function PopupFormItem(props: RowProps & { value?: Shown; component?: never }): ReactNode;
export function PopupFormItem(props: RowProps): ReactNode {
  const row: AnyRow = props;
  const { label, iLabel = '', value, displayValue, width, onPress, ...rest } = row;
  const { component: Editor, options, ...handedOn } = rest;
  const text = label ? i18n.t(`settingsLabel.${label}`) : iLabel;
  const optionText = (key: unknown) => i18n.t(`enumerable.${label}.${key}` as TextKey) as string;
  const raw = typeof value === 'string' || typeof value === 'number' ? value : undefined;
  const shown = displayValue || (options && raw !== undefined ? optionText(raw) : raw);
  const onConfirm = handedOn.onConfirm as (value: unknown) => void;
  const mayOpen = useContext(MayOpen);
  return (
    <Menu>
      <MenuTrigger
        quiet
        onPress={onPress}
        mayOpen={mayOpen}
        accessibilityLabel={shown ? `${text}, ${shown}` : text}
      >
        <DisplayContent label={text} value={shown} />
      </MenuTrigger>
      <Popup width={width}>
        {(closeMenu) => (
          <>
            {Editor && (
              <Editor
                {...handedOn}
                label={text}
                closeMenu={closeMenu}
                defaultValue={value}
                onConfirm={onConfirm}
              />
            )}
            {options && (
              <OptionList
                label={text}
                options={options.map((key) => ({
                  value: key,
                  label: optionText(key),
                  chosen: key === value,
                }))}
                onChoose={onConfirm}
                style={handedOn.extraOptionsWrapperStyle}
              />
            )}
            {!Editor && !options && <DisplayContent label={text} value={raw} />}
          </>
        )}
      </Popup>
    </Menu>
  );
}
