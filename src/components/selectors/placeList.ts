export const rowHeight = 40;

/** Keeps the list clear of the edge of the screen. */
const margin = 8;

interface Room {
  above: number;
  below: number;
}

/** Lists open downwards where the highest one fits, else upwards, and are never higher than the room on their side. */
export function placeList({ above, below }: Room, maxHeight: number, rowCount: number) {
  const opensUpward = below <= maxHeight && (above >= maxHeight || above > below);
  const height = Math.min(maxHeight, (opensUpward ? above : below) - margin);
  // Half a row at the end tells that there are more.
  const halfRows = Math.floor(height / rowHeight - 0.5) + 0.5;
  return { opensUpward, listHeight: rowCount * rowHeight > height ? halfRows * rowHeight : height };
}
