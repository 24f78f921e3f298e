/** A labelled choice among few. */
export function Choice<Value extends string>({
  label,
  value,
  options,
  onChange,
}: {
  label: string;
  value: Value;
  /**
   * Integer-like keys are listed first, in ascending order, wherever they were written: '', 2, 1
   * appear as 1, 2, ''.
   */
  options: Record<Value, string>;
  onChange: (value: Value) => void;
}) {
  // The cast holds because each option's value is a key of options.
  return (
    <label>
      {label}
      <select value={value} onChange={({ target }) => onChange(target.value as Value)}>
        {Object.entries<string>(options).map(([option, name]) => (
          <option key={option} value={option}>
            {name}
          </option>
        ))}
      </select>
    </label>
  );
}
