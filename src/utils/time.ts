export const MS_IN_HOUR = 3_600_000;
