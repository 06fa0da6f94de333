/**
 * Groups modules that many screens share, so that browsers load a few files instead of many small
 * ones. Each `screens` module in `src/domains` imports this file. All other code imports the
 * modules from their own paths.
 */
export { useFields } from '@/core/useFields';
export { useIsMounted } from '@/core/useIsMounted';
export { useAuthorizedMutation } from '@/data/authorizedMutation';
export { copyText } from '@/platform/clipboard';
export { share } from '@/platform/share';
export { ActionBar } from './bars/ActionBar';
export { useSubmission } from './booking/useSubmission';
export { CancelLink } from './buttons/CancelLink';
export { PolaroidItems } from './cards/PolaroidItems';
export { AwaitedContent } from './content/Awaited';
export { CircleList } from './content/CircleList';
export { ConfirmationScreen } from './content/ConfirmationScreen';
export { CopiedTooltip } from './content/CopiedTooltip';
export { DetailScreenBadge } from './content/DetailScreenBadge';
export { NotificationLabel } from './content/NotificationLabel';
export { Table } from './content/Table';
export { TextContainer } from './content/TextContainer';
export { TitleAndDescription } from './content/TitleAndDescription';
export { GradientBox } from './effects/GradientBox';
export { GradientIcon } from './effects/GradientIcon';
export { FormControl } from './forms/FormControl';
export { GenderSelector } from './forms/GenderSelector';
export { TextField } from './forms/TextField';
export { RelativeHeaderArea } from './headers/RelativeHeaderArea';
export { StickyHeader } from './headers/StickyHeader';
export { TovemaSkiaImage } from './images/TovemaSkiaImage';
export { ListItems } from './lists/ListItems';
export { Column } from './screen/Column';
export { DetailScreen } from './screen/DetailScreen';
export { TopTabNavigator } from './screen/TopTabNavigator';
export { BrandGradient } from './selection/BrandGradient';
export { FormCheckBox } from './selection/FormCheckBox';
export { RadioList } from './selection/RadioList';
export { SelectThemeSheet } from './selection/SelectThemeSheet';
export { Switch } from './selection/Switch';
export { useCloseOwnSheet } from './sheet/useCloseOwnSheet';
export { useKeepSheetOpen } from './sheet/useKeepSheetOpen';
export { BlockTitle } from './text/BlockTitle';
export { TextLongScrolling } from './text/TextLongScrolling';
