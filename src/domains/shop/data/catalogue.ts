import { useQuery } from '@tanstack/react-query';
import { useParkQuery } from '@/data/parkService';
import { useCulture } from '@/i18n/CultureProvider';
import { request } from '@/services/client';
import { endpointUrl } from '@/services/endpoints';
import { park, type ResultOf } from '@/services/graphql';
import { useCart } from './cart';

const shopCategories = park(`
  query shopCategories($cultureCode: String!, $shopId: String!) {
    shopCategories(cultureCode: $cultureCode, shopId: $shopId) { id name description photo }
  }
`);

const shopProductsOfCategory = park(`
  query shopProductsOfCategory(
    $cultureCode: String!, $shopId: Int!, $categoryId: Int!, $offset: Int!, $limit: Int!
  ) {
    shopProductsOfCategory(
      cultureCode: $cultureCode, shopId: $shopId, categoryId: $categoryId, offset: $offset, limit: $limit
    ) {
      id name productNumber shortDescription description price unit mainCategory subCategory
      productMainPhoto alias
    }
  }
`);

const shopProducts = park(`
  query shopProducts($cultureCode: String!, $shopId: Int!, $offset: Int!, $limit: Int!) {
    shopProducts(cultureCode: $cultureCode, shopId: $shopId, offset: $offset, limit: $limit) {
      id name productNumber shortDescription description price unit mainCategory subCategory
      productMainPhoto alias
    }
  }
`);

const shopProductOptions = park(`
  query shopProductOptions($cultureCode: String!, $shopId: Int!, $productId: Int!) {
    shopProductOptions(cultureCode: $cultureCode, shopId: $shopId, productId: $productId) {
      id attributename attributeposition type
      items { href id optionsname price enable position }
    }
  }
`);

const shopProductCombinations = park(`
  query shopProductCombinations($cultureCode: String!, $shopId: Int!, $productId: Int!) {
    shopProductCombinations(cultureCode: $cultureCode, shopId: $shopId, productId: $productId) {
      id
      attributes { name }
    }
  }
`);

/**
 * Item of a list, with an id that isn't null. `readKnown` removes items without an id, because
 * guests can't buy them.
 */
type Known<Item> = Item & { id: number };
type KnownOf<List> = Known<NonNullable<List> extends (infer Item)[] ? Item : never>;

export type ShopProduct = KnownOf<ResultOf<typeof shopProducts>['shopProducts']>;
export type ShopProductOption = KnownOf<ResultOf<typeof shopProductOptions>['shopProductOptions']>;
export type ShopProductCombination = KnownOf<
  ResultOf<typeof shopProductCombinations>['shopProductCombinations']
>;

function readKnown<Item extends { id: number | null }>(list: Item[] | null) {
  if (!list) throw new Error('No data');
  return list.filter((item): item is Known<Item> => item.id !== null);
}

/** Returns the variables that every request about the current shop needs. */
function useShop() {
  const { activeShop } = useCart();
  const { cultureCode } = useCulture();
  return { cultureCode: cultureCode ?? '', shopId: activeShop };
}

export function useGetCategories({ shopId }: { shopId: number }) {
  const { cultureCode } = useCulture();
  return useParkQuery({
    cacheKey: 'getcategories',
    query: shopCategories,
    outputKey: 'shopCategories',
    variables: { cultureCode: cultureCode ?? '', shopId: String(shopId) },
    read: readKnown,
  });
}

export function useGetProductsOfCategory({ categoryId }: { categoryId: number }) {
  const shop = useShop();
  return useParkQuery({
    cacheKey: 'getproductsofcategory',
    query: shopProductsOfCategory,
    outputKey: 'shopProductsOfCategory',
    variables: { ...shop, categoryId, offset: 0, limit: 100 },
    read: readKnown,
    options: { enabled: shop.shopId !== -1 },
  });
}

const PAGE = 20;
const MOST_PRODUCTS = 400;

/**
 * Returns all products of the shop. The service returns them page by page, and an empty page marks
 * the end of the list.
 */
export function useGetProducts() {
  const shop = useShop();
  return useQuery({
    queryKey: ['getproducts', shop],
    async queryFn() {
      const products: ShopProduct[] = [];
      for (let offset = 0; offset < MOST_PRODUCTS; offset += PAGE) {
        const variables = { ...shop, offset, limit: PAGE };
        const answer = await request(endpointUrl('park'), shopProducts, variables);
        // `readKnown` throws an error if the first page is null, because the shop would otherwise
        // look empty. Later pages can be null.
        const page = readKnown(offset === 0 ? answer.shopProducts : (answer.shopProducts ?? []));
        if (page.length === 0) break;
        products.push(...page);
      }
      return products;
    },
  });
}

export const useGetProductOptions = ({ productId }: { productId: number }) =>
  useParkQuery({
    cacheKey: 'getproductoptions',
    query: shopProductOptions,
    outputKey: 'shopProductOptions',
    variables: { ...useShop(), productId },
    read: readKnown,
  });

export const useGetProductCombinations = ({ productId }: { productId: number }) =>
  useParkQuery({
    cacheKey: 'getproductcombinations',
    query: shopProductCombinations,
    outputKey: 'shopProductCombinations',
    variables: { ...useShop(), productId },
    read: readKnown,
  });
