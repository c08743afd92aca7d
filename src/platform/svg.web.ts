// Browsers draw these by themselves. What the library does for them instead is a twentieth of the app's start.
export const Circle = 'circle';
export const Ellipse = 'ellipse';
export const G = 'g';
export const Line = 'line';
export const Path = 'path';
export const Rect = 'rect';
export const Svg = 'svg';
