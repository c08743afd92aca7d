/** The colours that do not change with the brand. */
export const colors = {
  brandTeal: '#1C8195',
  textNavy: '#13294B',
  textCharcoal: '#333333',
  /** For texts on bright colours, where charcoal is too pale. */
  ink: '#1A1A1A',
  errorRed: '#E03C31',
  // `errorRed` is too light to be read on white and too dark on dark pages.
  errorTextRed: '#CA3929',
  errorTextOnDark: '#FFC4BD',
  accentTeal: '#59BEC9',
  amber: '#FFB81C',
  focusBlue: '#007DBA',
  pressedSlate: 'rgba(51, 63, 72, 0.7)',
  plum: '#7A4282',
  /** Money that came in. */
  creditGreen: '#00843F',
  paleTeal: '#B1E4E3',
  textGrey: '#6B757B',
  trackGrey: '#C1C6C8',
  lineGrey: '#DCDFE0',
  bandGrey: '#F4F5F5',
  white: '#FFFFFF',
  transparent: 'transparent',
} as const;
