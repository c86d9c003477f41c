/** Design units in one metre of the physics world. Every physics level is proven with this number. */
export const unitsPerMetre = 32;
/** How far a fingertip rolls in a tap. */
export const tremor = 10;
/** How far the thumb rolls that holds the phone, while the other hand plays. */
export const roll = 40;
