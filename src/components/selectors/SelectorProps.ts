import type { TesselIconKey } from '@/content/icons/TesselIconKey';

export interface DropdownItem<Value extends string = string> {
  value: Value;
  label: string;
  /** What a screen reader says instead of the label, such as digits one by one. */
  spokenLabel?: string;
  icon?: TesselIconKey;
  testID?: string;
}

/** What a page tells any selector, and hears from it. */
export interface SelectorProps<Value extends string = string> {
  items: readonly DropdownItem<Value>[];
  /** The page keeps it. While no item has it, nothing is chosen. */
  value: Value | undefined;
  /** Hears "", too: of a choice that is no longer among the items, as the state is when the country changes. */
  onChange(value: Value): void;
  label?: string;
  /** Shown while nothing is chosen. */
  hint?: string;
  /** What is wrong with the choice; the page decides that. */
  errorText?: string;
  /** For an error that the page tells elsewhere. */
  hasError?: boolean;
  disabled?: boolean;
  /** Higher lists scroll. */
  maxListHeight?: number;
  /** What a screen reader says before the choice, instead of the label. */
  'aria-label'?: string;
  testID?: string;
}

/** In what the members of the family differ. */
export interface SelectorKind {
  /** White on every page. */
  isFilled?: boolean;
  /** In the units of the design. */
  textSize?: number;
  /** Takes the place of the choice while the list is open. */
  openTitle?: Omit<DropdownItem, 'value'>;
  /** What a screen reader says for the rows that can be chosen, "{{semanticsValue}}" being the row itself. */
  rowWords?: string;
  rowTestID?: string;
  listTestID?: string;
}
