// Just enough of the format for letters to cardholders. Places are points from the upper left corner of the paper.

const paper = { width: 612, height: 792 };

interface Look {
  size?: number;
  isBold?: boolean;
  color?: string;
}

export const text = (left: number, top: number, words: string, look: Look = {}) => {
  const { size = 11, isBold = false, color = '#333333' } = look;
  return `BT /${isBold ? 'Bold' : 'Plain'} ${size} Tf ${rgb(color)} ${left} ${paper.height - top} Td (${escaped(words)}) Tj ET`;
};

/** Digits end at `right`, as they do in a column. */
export const amount = (right: number, top: number, cents: number, look: Look = {}) => {
  const written = (cents / 100).toLocaleString('en-US', { style: 'currency', currency: 'USD' });
  const width = Array.from(written, sign => widths[sign] ?? 0.556).reduce((sum, one) => sum + one, 0);
  return text(right - width * (look.size ?? 11), top, written, look);
};

const widths: Record<string, number> = { ',': 0.278, '.': 0.278, '-': 0.333 };

export const box = (left: number, top: number, width: number, height: number, color: string) =>
  `${rgb(color)} ${left} ${paper.height - top - height} ${width} ${height} re f`;

const rgb = (color: string) =>
  `${[1, 3, 5].map(at => (Number.parseInt(color.slice(at, at + 2), 16) / 255).toFixed(3)).join(' ')} rg`;

const escaped = (words: string) => words.replace(/[\\()]/g, '\\$&');

/** Each page is a list of what `text`, `amount` and `box` give. */
export function drawPdf(pages: readonly (readonly string[])[]): Uint8Array<ArrayBuffer> {
  const font = (name: string) => `<</Type/Font/Subtype/Type1/BaseFont/${name}/Encoding/WinAnsiEncoding>>`;
  const firstPage = 5;
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((_, index) => `${firstPage + 2 * index} 0 R`).join(' ')}]>>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    ...pages.flatMap((drawing, index) => {
      const content = drawing.join('\n');
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${paper.width} ${paper.height}]/Contents ${firstPage + 2 * index + 1} 0 R` +
          '/Resources<</Font<</Plain 3 0 R/Bold 4 0 R>>>>>>',
        `<</Length ${content.length}>>stream\n${content}\nendstream`,
      ];
    }),
  ];

  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    const place = file.length;
    file += `${index + 1} 0 obj${object}endobj\n`;
    return `${String(place).padStart(10, '0')} 00000 n \n`;
  });
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF`;
  return Uint8Array.from(Buffer.from(file + end, 'latin1'));
}
