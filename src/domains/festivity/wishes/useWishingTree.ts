/** In December the guests of a stay hang a wish into the park's tree. */
export const useWishingTree = () => ({ wishingTreeEnabled: false });
