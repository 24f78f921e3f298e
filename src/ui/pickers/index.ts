export { DatePicker } from './DatePicker';
export { MultiPicker } from './MultiPicker';
export { Picker } from './Picker';
