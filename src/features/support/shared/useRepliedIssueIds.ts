import {useState} from 'react';

/** The tickets that the seller has answered since the screen was opened. */
export function useRepliedIssueIds() {
  const [repliedIssues, setRepliedIssues] = useState<ReadonlySet<string>>(new Set());
  const setIssueReplied = (issueId: string) =>
    setRepliedIssues(known => new Set(known).add(issueId));
  return [repliedIssues, setIssueReplied] as const;
}
