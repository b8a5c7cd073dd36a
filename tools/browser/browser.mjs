// Opens Chromium for pictures, measurements and tests.
import { chromium } from "playwright-core";
import { findChromium } from "../browser-path.mjs";

export const openBrowser = () =>
  chromium.launch({
    executablePath: findChromium() ?? chromium.executablePath(),
    args: [
      "--use-angle=swiftshader",
      "--enable-unsafe-swiftshader",
      "--ignore-gpu-blocklist",
      "--autoplay-policy=user-gesture-required",
      // Sound plays into the void: a busy machine, or one without a sound card, would fail it.
      "--disable-audio-output",
    ],
  });
