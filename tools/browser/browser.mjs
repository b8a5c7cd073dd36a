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
    ],
  });
