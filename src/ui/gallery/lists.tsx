import { View } from 'react-native';
import feedback from '@/assets/images/pimmo-feedback.jpg';
import { CustomIcon } from '../icons/CustomIcon';
import { ListItems } from '../lists/ListItems';
import { Text } from '../text/Text';

const nothing = () => {};

export function WithIcons() {
  return (
    <ListItems
      title="Your stay"
      items={[
        {
          id: 'key',
          icon: 'key',
          title: 'Digital key',
          subtitle: 'Opens your door',
          onPress: nothing,
        },
        {
          id: 'payment',
          icon: 'payments-complete',
          status: 'complete',
          title: 'Payment',
          subtitle: 'Everything is paid',
          right: () => <CustomIcon name="chevron-right" />,
          onPress: nothing,
        },
        {
          id: 'company',
          icon: 'travel-group-incomplete',
          status: 'incomplete',
          title: 'Travel company',
          rightTitle: '2 of 4',
          subtitle: 'Two names are missing',
          onPress: nothing,
        },
        {
          id: 'arrival',
          icon: 'arrival-time-incomplete',
          status: 'neutral',
          title: 'Time of arrival',
          subtitle: 'Tell us when you come',
          onPress: nothing,
        },
        {
          id: 'closed',
          icon: 'ice-complete',
          status: 'complete',
          title: 'Switched off',
          subtitle: 'Not before the day of arrival',
          disabled: true,
          onPress: nothing,
        },
      ]}
    />
  );
}

export function WithPictures() {
  return (
    <ListItems
      subtitleNumberOfLines={1}
      items={[
        {
          id: 'owl',
          localImage: feedback,
          title: 'A picture',
          subtitle: 'With a long line below it, which ends where the room ends',
          rightSubtitle: '3 km',
          rightSubtitleIcon: 'distance',
          onPress: nothing,
        },
        { id: 'masked', localImage: feedback, icon: 'camping', title: 'An icon over a picture' },
        { id: 'blurred', localImage: feedback, blurImage: true, title: 'Blurred' },
        { id: 'faint', localImage: feedback, imageOpacity: 0.4, title: 'Faint' },
      ]}
    />
  );
}

export function WithoutPictures() {
  return (
    <ListItems
      usePlaceholderImage
      items={[
        {
          id: 'none',
          title: 'No picture',
          subtitle: 'The place is kept',
          subtitleIcon: 'location',
        },
      ]}
    />
  );
}

export function Plain() {
  return (
    <ListItems
      items={[
        { id: 'terms', title: 'Terms and conditions', linkTo: 'https://www.tovema.example' },
        { id: 'language', title: 'Language', rightIcon: 'chevron-right', onPress: nothing },
        {
          id: 'more',
          title: 'More below',
          bottom: <Text color="dark">Inside the row</Text>,
          bottomContent: (
            <View style={{ padding: 18 }}>
              <Text color="dark">Under the row</Text>
            </View>
          ),
        },
        { id: 'left', title: 'Something at the left', left: () => <Left /> },
      ]}
    />
  );
}

const Left = () => (
  <View style={{ paddingLeft: 18, alignSelf: 'center' }}>
    <CustomIcon name="globe" color="primary" />
  </View>
);
