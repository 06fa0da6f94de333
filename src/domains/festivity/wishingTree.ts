/** In December the guests of a stay hang a wish into the park's tree. */
export const useWishingTree = () => ({ wishingTreeEnabled: false });
/** Leads to it, or to what has become of the guest's wish. */
export const WishingTreeBanner = () => null;
