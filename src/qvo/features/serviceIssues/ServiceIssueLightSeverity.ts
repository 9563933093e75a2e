/** Lists of issues sort by it, ascending. */
export enum ServiceIssueLightSeverity {
  DANGER,
  WARNING,
  INFO,
}
