import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useMetrics } from '@/analytics/metrics';
import { navigateAsync } from '@/core/navigation';
import { useAuthorizedMutation } from '@/data/authorizedMutation';
import { useAuthorizedQuery } from '@/data/authorizedQuery';
import { format, useText } from '@/i18n/texts';
import { useTestSettings } from '@/records/demo/testSettings';
import { useGetPark } from '@/records/park';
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

/** Milliseconds between two looks at what the staff have made of the wish. */
const INTERVAL = 120_000;

/** The wish that was made for the current stay; null while there is none. */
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

/** What follows from an answer of the service, once for each, however many screens show the wish. */
function useReaction(parkCode: string | null | undefined) {
  const text = useText();
  const queryClient = useQueryClient();
  const { logEvent } = useMetrics();
  const { data: parkRecord } = useGetPark({ parkCodeOverride: parkCode });
  const { mutate } = useSendWishReply();

  /** The staff grant a few wishes; that the others were not is left to the app to say. */
  const replyTo = async (slug: string, queryKey: QueryKey) => {
    const message = format(
      text('app.festivities.christmas.wishingTree.result.notGrantedMessage'),
      parkRecord?.name ?? '',
    );
    const answer = await mutate({ slug, message });
    if (!answer?.success) throw new Error('Wish reply failed');
    // Else the next answer of the service would bring it as news.
    queryClient.setQueryData<Wish | null>(
      queryKey,
      wish => wish && { ...wish, last_staff_message: { body: message } },
    );
  };

  const react = async (wish: Wish | null, queryKey: QueryKey) => {
    const news = newsOf(queryClient.getQueryData<Wish | null>(queryKey), wish);
    // A second question may be under way: its answer must find this one here.
    queryClient.setQueryData(queryKey, wish);
    if (news.isGranted) logEvent('FestivityWishGranted', { festivity_name: 'Christmas' });
    if (news.isLeftOpen) await replyTo(wish?.slug ?? '', queryKey);
    if (news.isLeftOpen || news.hasAnswer) await navigateAsync('MakeAWishResult');
  };
  return (wish: Wish | null, queryKey: QueryKey) => void react(wish, queryKey).catch(() => {});
}
