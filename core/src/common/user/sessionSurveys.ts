/** Surveys that were put off or done in this session, as "customer:survey". */
export const sessionSurveys = new Set<string>();

/** Forgets them, of one customer or of all. */
export function clearSessionSurveyState(user?: string): void {
  for (const survey of sessionSurveys) {
    if (user === undefined || survey.startsWith(`${user}:`)) sessionSurveys.delete(survey);
  }
}
