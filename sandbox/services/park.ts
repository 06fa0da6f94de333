import type { Service } from '../graphql.ts';
import type { Operations } from '../schema/park.d.ts';
import { activities } from './park/activities.ts';
import { bicycles } from './park/bicycles.ts';
import { bookable } from './park/bookable.ts';
import { feedback } from './park/feedback.ts';
import { food } from './park/food.ts';
import { information } from './park/information.ts';
import { map } from './park/map.ts';
import { parks } from './park/parks.ts';
import { shop } from './park/shop.ts';
import { tables } from './park/tables.ts';
import { wishes } from './park/wishes.ts';

export const park: Service<Operations> = {
  wantsToken: operation => ['wish', 'postWish', 'postWishReply'].includes(operation),
  resolvers: {
    ...parks,
    ...map,
    ...feedback,
    ...information,
    ...activities,
    ...bookable,
    ...bicycles,
    ...food,
    ...tables,
    ...wishes,
    ...shop,
  },
};
