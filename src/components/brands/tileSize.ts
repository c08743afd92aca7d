/** What a card is wide for its height. */
const cardShape = 1.586;
/** What the tile leaves free around the card, its border included. */
const frame = { width: 30, height: 27 };

/** The size of a `BrandCardTile` whose frame is equally wide on all sides of the card. */
export const tileSize = {
  forWidth: (width: number) => ({ width, height: Math.round((width - frame.width) / cardShape + frame.height) }),
  forHeight: (height: number) => ({ width: (height - frame.height) * cardShape + frame.width, height }),
};
