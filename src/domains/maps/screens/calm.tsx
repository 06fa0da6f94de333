/*
 * Renders `CalmPage` with `closes` set, under the name `InteractiveMapWrapper`.
 */
import { CalmPage } from '@/app/components/CalmPage';

export const InteractiveMapWrapper = () => <CalmPage closes />;
