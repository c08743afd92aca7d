import { type TesselIconKey, tesselIconKeys } from './TesselIconKey';

// Everywhere else the server's id follows from the key: `graph1` is "graph_1_icon".
const irregularIds: Partial<Record<TesselIconKey, string>> = {
  carService: 'car_service',
  iconRecentActivity: 'icon_recent_activity',
  iconStatement: 'icon_statement',
  noFees: 'no_fees',
  noFeesCircle: 'no_fees_circle',
  radioNone1: 'radio_none_icon_1',
  radioSelected1: 'radio_selected_icon_1',
  disabled1: 'disabled_icon_1',
  // The blank at the end is the server's.
  balanceTransferHomeTileBgImage: 'balance-transfer-home-tile-bg-image ',
  balanceTransferHomeTileWaveImage: 'balance-transfer-home-tile-wave-image',
  stepperOneOutOfThree: 'stepper_one_out_of_three',
  stepperTwoOutOfThree: 'stepper_two_out_of_three',
  stepperThreeOutOfThree: 'stepper_three_out_of_three',
  stepperOneOutOfThreeDark: 'stepper_one_out_of_three_dark',
  stepperTwoOutOfThreeDark: 'stepper_two_out_of_three_dark',
  stepperThreeOutOfThreeDark: 'stepper_three_out_of_three_dark',
  sprinklesGrphc: 'sprinkles_grphc',
};

/** "alertMediumAction" as ["alert", "medium", "action"]. */
export const wordsOfIconKey = (key: TesselIconKey): string[] =>
  (key.match(/[A-Z]?[a-z]+|\d+/g) ?? []).map(word => word.toLowerCase());

export const iconIdOf = (key: TesselIconKey): string => irregularIds[key] ?? `${wordsOfIconKey(key).join('_')}_icon`;

// The server knows no icon for the payment protection: it always keeps the built-in one.
const keysById = new Map(tesselIconKeys.filter(key => key !== 'accountVantelWave').map(key => [iconIdOf(key), key]));

export const iconKeyFor = (iconId: string): TesselIconKey | undefined => keysById.get(iconId);
