export { useCheckoutChecklist } from './components/useCheckoutChecklist';
export { useArrivalTasks } from './data/arrivalTasks';
export {
  ConfirmedCampingSpotsProvider,
  useConfirmedCampingSpots,
} from './data/ConfirmedCampingSpotsProvider';
export { type ChecklistItem, useChecklist } from './data/checklist';
export { CleaningChecklistProvider, useCleaningChecklists } from './data/cleaning';
export { BottomTabsProvider, useFocusedTab, useSetFocusedTab } from './data/focusedTab';
export { useStayScreens } from './routes';
export { StickyBannerProvider } from './StickyBannerProvider';
export { type StaySheet, useStaySheets } from './sheets';
