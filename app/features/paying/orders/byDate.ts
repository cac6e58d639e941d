type When = Date | string | null | undefined;

/** For `sort`: earliest first, undated last. ISO texts order in time as they are. */
export const earliestFirst = (one: When, other: When) => {
  if (!one || !other) return Number(!one) - Number(!other);
  return Number(one > other) - Number(one < other);
};

export const sortByDueDate = <Schedule extends { dueDate?: When }>(
  schedules: readonly Schedule[],
) => schedules.toSorted((one, other) => earliestFirst(one.dueDate, other.dueDate));

export const newestOrdersFirst = <Order extends { orderDate: Date }>(orders: readonly Order[]) =>
  orders.toSorted((one, other) => Number(other.orderDate) - Number(one.orderDate));
