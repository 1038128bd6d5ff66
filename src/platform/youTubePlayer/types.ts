export interface YouTubePlayerProps {
  videoId: string;
  height: number;
  onEnded(): void;
  /** Names what went wrong, such as "video_not_found". */
  onError(errorType: string): void;
}
