import { escapeHtml } from '@/core/util/formatting/html';

type Values = Readonly<Record<string, string | number>>;

/**
 * Puts values in the place of their "{{name}}", wherever it stands. Placeholders without a value stay for whoever knows
 * them, and what a value brings along is not filled again.
 */
export const fillText = (text: string, values: Values): string =>
  text.replace(/\{\{([^{}]+)\}\}/g, (placeholder, name) =>
    Object.hasOwn(values, name) ? String(values[name]) : placeholder,
  );

/** Puts values into an HTML text. They are plain texts: markup in them is shown, not followed. */
export function fillHtml(html: string, values: Values): string {
  const escaped = Object.entries(values).map(([name, value]) => [name, escapeHtml(String(value))]);
  return fillText(html, Object.fromEntries(escaped));
}
