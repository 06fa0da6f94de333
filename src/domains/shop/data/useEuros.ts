import { useFormatNumber } from '@/i18n/CultureProvider';

/** Returns a function that formats prices like "€ 12,50". The shop uses euros in every country. */
export function useEuros() {
  const formatNumber = useFormatNumber();
  return (amount: number) => formatNumber(amount, { style: 'currency', currency: 'EUR' });
}
