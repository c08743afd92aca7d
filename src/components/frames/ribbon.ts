const lineCount = 14;

/** Fine lines that swing and cross, as on a bank note: the mark on all our pages. */
export const ribbon = Array.from({ length: lineCount }, (_, line) => {
  const near = 2 + line * 2.6;
  const far = 2 + (lineCount - line) * 2.6;
  return `M${near} -20C${near} 110 ${far} 110 ${far} 250S${near} 400 ${near} 530S${far} 690 ${far} 832`;
}).join('');
