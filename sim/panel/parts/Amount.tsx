/**
 * A labelled number input whose value the caller holds; an emptied field gives NaN, reported as 0.
 */
export function Amount({
  label,
  value,
  step = 1,
  onChange,
}: {
  label: string;
  value: number;
  step?: number;
  onChange: (value: number) => void;
}) {
  return (
    <label>
      {label}
      <input
        type="number"
        min={0}
        step={step}
        value={value}
        onChange={({ target }) => onChange(target.valueAsNumber || 0)}
      />
    </label>
  );
}
