interface Props {
  partner?: string | null;
  bookingMethod?: string | null;
  isELS: boolean;
}

export function OrvoDiscountBanner(_props: Props) {
  return null;
}
