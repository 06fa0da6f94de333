import { View } from 'react-native';
import { allIllustrations, type IllustrationName } from '../illustrations/allIllustrations';
import { Illustration } from '../illustrations/Illustration';
import { Loader } from '../illustrations/Loader';

const names = Object.keys(allIllustrations.TVK.light) as IllustrationName[];
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } as const;

export function Loaders() {
  return (
    <View style={{ ...row, backgroundColor: '#8FA3AD', padding: 12 }}>
      <Loader color="green" />
      <Loader color="white" />
      <Loader color="blue" />
      <Loader size={24} />
    </View>
  );
}

export function Illustrations() {
  return (
    <View style={row}>
      {names.map(name => (
        <View key={name} style={{ width: 170, height: 145 }}>
          <Illustration illustration={name} />
        </View>
      ))}
    </View>
  );
}
