/**
 * Draws an on/off button that keeps no state: a click only calls `onToggle`, and `aria-checked`
 * follows `isOn`.
 */
interface SwitchProps {
  /** What is on or off. */
  readonly label: string;
  readonly isOn: boolean;
  readonly onToggle: () => void;
}

export const Switch = ({ label, isOn, onToggle }: SwitchProps) => (
  <button type="button" role="switch" aria-label={label} aria-checked={isOn} className="switch" onClick={onToggle} />
);
