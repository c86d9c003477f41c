/** Design units in one metre of the physics world. Every physics level is proven with this number. */
export const unitsPerMetre = 32;
