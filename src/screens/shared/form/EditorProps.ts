/**
 * What a row hands to the editor in its popup. The editor keeps its working value to itself: it commits with `onConfirm`
 * and then `closeMenu`, and cancels with `closeMenu` alone.
 */
export interface EditorProps<Start, Result = Start> {
  /** As the row shows it. */
  label: string;
  closeMenu: () => void;
  /** The row's value. */
  defaultValue?: Start;
  onConfirm: (value: Result) => void;
}
