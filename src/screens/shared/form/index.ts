export { EditContent } from './EditContent';
export type { EditorProps } from './EditorProps';
export { Operation } from './Operation';
export { PasswordEditor } from './PasswordEditor';
export {
  ActiveTimePicker,
  CaloriesPicker,
  DistancePicker,
  SleepPicker,
  StepsPicker,
} from './pickers/goalPickers';
export {
  BirthdayPicker,
  CountryPicker,
  GenderPicker,
  HeightPicker,
  WeightPicker,
} from './pickers/profilePickers';
export { CustomScollLimitPicker, CustomScollPicker } from './pickers/scrollPickers';
export { PickerFrame, Wheel, WheelPicker } from './pickers/WheelPicker';
export { PopupFormItem } from './PopupFormItem';
export { DisplayContent, FormPage, LinkRow, SwitchContent } from './rows';
export { SearchField } from './SearchField';
export { formStyles, operationStyles, pickerStyles } from './styles';
