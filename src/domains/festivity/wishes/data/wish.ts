import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useMetrics } from '@/analytics/metrics';
import { navigateAsync } from '@/core/navigation';
import { useAuthorizedMutation } from '@/data/authorizedMutation';
import { useAuthorizedQuery } from '@/data/authorizedQuery';
import { format, useText } from '@/i18n/texts';
import { useTestSettings } from '@/records/demo/testSettings';
import { useListedPark } from '@/records/parks';
import { useGetReservation } from '@/records/reservation';
import { park, type ResultOf } from '@/services/graphql';
import { newsOf } from '../rules/news';

const wishQuery = park(`
  query wish($slug: String!) {
    wish(slug: $slug) {
      slug
      message { body }
      last_staff_message { body }
      status
      author { data { for_who } }
      tag_list
    }
  }
`);

const postWishReply = park(`
  mutation postWishReply($variables: PostWishReplyRequest) {
    postWishReply(variables: $variables) { success }
  }
`);

export type Wish = NonNullable<ResultOf<typeof wishQuery>['wish']>;

/** Time between two checks for a reply, in milliseconds. */
const INTERVAL = 120_000;

/** Loads the guest’s wish for the current booking. `data` is null if there is no wish. */
export function useGetWish() {
  const { data: booking } = useGetReservation({ includeMeta: false });
  const { mockWish } = useTestSettings();
  const slug = booking?.bookingReference ?? '';
  return useAuthorizedQuery({
    clientEndpoint: 'park',
    cacheKey: 'getWish2023',
    cacheParams: { slug },
    query: wishQuery,
    outputKey: 'wish',
    variables: { slug },
    mayBeEmpty: true,
    mock: (mockWish ?? null) as Wish | null,
    onNewData: useReaction(booking?.parkCode),
    options: { enabled: slug !== '', refetchInterval: INTERVAL, refetchOnMount: 'always' },
  });
}

const useSendWishReply = () =>
  useAuthorizedMutation({
    clientEndpoint: 'park',
    outputKey: 'postWishReply',
    query: postWishReply,
    requiredParams: ['slug', 'message'],
  });

/**
 * Returns a function that reacts to changes of the wish, for example by opening a new reply. It
 * reacts only once to each change, even if several components load the wish.
 */
function useReaction(parkCode: string | null | undefined) {
  const text = useText();
  const queryClient = useQueryClient();
  const { logEvent } = useMetrics();
  const listedPark = useListedPark({ parkCode });
  const { mutate } = useSendWishReply();

  /**
   * Saves a standard reply to a wish that the staff have closed without a reply, so that the guest
   * can read one.
   */
  const replyTo = async (slug: string, queryKey: QueryKey) => {
    const message = format(
      text('app.festivities.christmas.wishingTree.result.notGrantedMessage'),
      listedPark?.name ?? '',
    );
    const answer = await mutate({ slug, message });
    if (!answer?.success) throw new Error('Wish reply failed');
    // Stores the reply in the cached wish. Without this, the next refetch would treat it as a new reply.
    queryClient.setQueryData<Wish | null>(
      queryKey,
      wish => wish && { ...wish, last_staff_message: { body: message } },
    );
  };

  const react = async (wish: Wish | null, queryKey: QueryKey) => {
    const news = newsOf(queryClient.getQueryData<Wish | null>(queryKey), wish);
    // Stores the wish before reacting to it, so that another response with the same news causes no
    // second reaction.
    queryClient.setQueryData(queryKey, wish);
    if (news.isGranted) logEvent('FestivityWishGranted', { festivity_name: 'Christmas' });
    if (news.isLeftOpen) await replyTo(wish?.slug ?? '', queryKey);
    if (news.isLeftOpen || news.hasAnswer) await navigateAsync('MakeAWishResult');
  };
  return (wish: Wish | null, queryKey: QueryKey) => void react(wish, queryKey).catch(() => {});
}
