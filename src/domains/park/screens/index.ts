/** What the domain draws later than the first view, fetched together. */
export { ExtrasSlider } from '../components/ExtrasSlider';
export { ListPractical } from '../components/ListPractical';
export { ContactAndInfo } from './ContactAndInfo';
