import { perGame } from "@/engine";

/** Records the screen where a host can. Here none can, so only the flag moves. */
export class TTRecorder {
  static getInstance = perGame(() => new TTRecorder());

  readonly isCanRecord: boolean = false;
  readonly videoPath: string | undefined = undefined;
  readonly recordingTime: number = 0;
  isRecording = false;

  startRecorder(_share?: () => void, _restart = false): void {
    this.isRecording = true;
  }

  stopRecorder(done?: () => void): void {
    this.isRecording = false;
    done?.();
  }

  pasueRecorder(done?: () => void): void {
    this.stopRecorder(done);
  }

  resumeRecorder(done?: () => void): void {
    this.stopRecorder(done);
  }

  shareRecord(_success: () => void, _failure: () => void, _target: unknown, _recording: boolean): void {}

  shotGameScreen(): void {}

  onEnterBackground(): void {}

  onEnterForeground(): void {}
}
