import { useDeviceInfo } from '@/core/useDeviceInfo';
import { type KitTextProps, Text } from './Text';

export function BlockTitle(props: Pick<KitTextProps, 'color' | 'style' | 'children'>) {
  const { isTablet } = useDeviceInfo();
  return <Text type="title" bold size={isTablet ? 'xl' : 'l'} role="heading" {...props} />;
}
