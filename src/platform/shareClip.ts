import { vq } from "@/vq/scripts/vq";
import type { HostObject } from "./hostAds";
import { askHost } from "./hostObject";
import { settings } from "./settings";

/** The key under which a shared video's link names the game. */
export const videoQuery = (appId: string) => `shareVideoID = ${appId}`;

/** Publishes a clip with the game's title and topic, and a link that leads back. */
export async function shareClip(host: HostObject, videoPath: string): Promise<void> {
  const [title, topic] = vq.common.DynamicData.shareTitle;
  const topics = [[settings.videoTopicWord, topic].filter(Boolean).join(" ")];
  const answer = await askHost(host, "shareAppMessage", {
    title,
    desc: title,
    channel: "video",
    query: videoQuery(vq.vorrelSDK.AppID),
    extra: {
      withVideoId: true,
      createChallenge: true,
      videoPath,
      videoTopics: topics,
      hashtag_list: topics,
    },
  });
  const videoId = answer?.videoId;
  if (videoId) vq.vorrelSDK.createVideo({ videoId }, (...reply) => vq.log(reply));
  vq.event.trigger(vq.event.events.SHARE_SUCCESS);
}
