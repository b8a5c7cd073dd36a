/*
 * Builds the prefabs of four settings screens: the player's settings, two legal texts and the
 * language choice. Each is defined under its path with a function that makes the nodes, and
 * carries its view class as a part. The views find their nodes by name and path, so names and
 * nesting here are bound to the lookups there. The language toggles are shared by two of the
 * screens.
 */
import { definePrefab, Layout, node, part, Toggle, ToggleGroup } from "@/engine";
import { dim, panel, picture, roundButton, screen, scrollList, sheet, text, textButton } from "@/ui";
import { TouchClick } from "@/vq/scripts/TouchClick";
import { VqScrollView } from "@/vq/scripts/VqScrollView";
import { BtnGM } from "../buttons/BtnGM";
import { PrivacyPolicyOld } from "./PrivacyPolicyOld";
import { SelectLanguage } from "./SelectLanguage";
import { UserAgreement } from "./UserAgreement";
import { UserInfoView } from "./UserInfoView";
import { volumeRows } from "./volumeRows";

const language = (name: string, label: string) =>
  picture(name, "btn-blue-m-normal", { size: [190, 79], parts: [part(Toggle)] }, [
    picture("checkmark", "btn-yellow-m-normal", { size: [190, 79] }),
    text("txt", label, { y: 5, size: [160, 40], font: 25, edge: "blue" }),
  ]);

/**
 * Three toggles of 190 and two gaps of 16 make the row's width of 602. UserInfoView goes by the
 * order of the toggles and SelectLanguage by their names, so a change to either touches a view.
 */
const languages = (names: [string, string, string], y: number) =>
  node(
    "btn_toggle",
    { y, size: [602, 79] },
    [part(ToggleGroup), part(Layout, { type: "row", spacingX: 16 })],
    [language(names[0], "中文"), language(names[1], "Português"), language(names[2], "English")],
  );

/**
 * The name line stands at 24 and the id line at -22; UserInfoView moves the name line to 0 when
 * there is no id. The copy node covers the id line from -240 to 120 and calls longTouch by name.
 */
const account = () =>
  sheet("infoBg", "well", { size: [740, 122], y: 154 }, [
    picture("frame", "portrait-frame", { x: -298, scale: 1.1 }),
    picture("img_playerHead", "res/texture/homeUI/game_Icon", { x: -298, y: 2, box: [74, 74] }),
    text("lbl_nick", "昵称:", { x: -232, y: 24, size: [80, 36], anchor: [0, 0.5], font: 25, align: "left" }),
    text("lbl_nickName", "", { x: -146, y: 24, size: [270, 36], anchor: [0, 0.5], font: 25, align: "left" }),
    text("lbl_guest", "章鱼", { x: -146, y: 24, size: [270, 36], anchor: [0, 0.5], font: 25, align: "left" }),
    text("lbl_id", "ID:", { x: -232, y: -22, size: [80, 36], anchor: [0, 0.5], font: 25, align: "left" }),
    text("lbl_idValue", "", { x: -146, y: -22, size: [270, 36], anchor: [0, 0.5], font: 25, align: "left" }),
    // A long press on the number copies it.
    node("copy", { x: -60, y: -22, size: [360, 44] }, [
      part(TouchClick, {
        isLongTouch: true,
        minTouchTime: 800,
        longTouchEvent: { node: null, component: "UserInfoView", handler: "longTouch" },
      }),
    ]),
  ]);

// infoBg and the toggles share the height 154, as UserInfoView shows one or the other;
// btn_updateInfo comes to the same height, 160 - 6. The volume rows end up at 38 and -38.
// btn_redeemCode and btn_orderForm get no place here, because centre sets it on each showing.
// btn_private and btn_superModel overlap, both ending at 369, and each depends on a different
// platform flag.
definePrefab("res/prefab/view/userInfo", () =>
  screen(
    "userInfo",
    part(UserInfoView, { aniType: "scale" }),
    [
      panel("bgFrame", { size: [860, 590], title: "设置", hue: "blue" }, [
        node(
          "infoLayout",
          {},
          [],
          [
            account(),
            node(
              "settingBg",
              { y: -6 },
              [],
              [
                ...volumeRows(44, 76),
                textButton("btn_updateInfo", "更新", { kind: "s", hue: "green", width: 130, x: 288, y: 160 }),
              ],
            ),
            languages(["toggle_cn", "toggle_port", "toggle_en"], 154),
          ],
        ),
        picture("superModelFlag", "res/texture/icon/superModel", {
          x: 150,
          y: 154,
          box: [64, 64],
          active: false,
        }),
        picture("pharaohlFlag", "res/texture/icon/pharaoh", { x: 90, y: 154, box: [64, 64], active: false }),
        textButton("btn_redeemCode", "兑换码", { hue: "yellow", width: 230 }),
        textButton("btn_orderForm", "订单", { hue: "blue", width: 230 }),
        textButton("btn_private", "隐私政策", { kind: "s", hue: "grey", x: 246, y: -222, width: 246 }),
        textButton("btn_superModel", "超模", { kind: "s", hue: "purple", x: 284, y: -222, width: 170 }),
        node(
          "GM",
          { x: -370, y: -218 },
          [part(BtnGM, { isRefreshOpen: true })],
          [roundButton("btn_GM", "menu", { scale: 0.7 })],
        ),
        text("lbl_userId", "", { y: -190, size: [600, 28], font: 19 }),
        node(
          "version",
          { y: -226 },
          [],
          [
            text("lbl", "版本号:", { x: -6, anchor: [1, 0.5], font: 21 }),
            text("lbl_version", "", { x: 6, anchor: [0, 0.5], font: 21 }),
          ],
        ),
      ]),
    ],
    [dim()],
  ),
);

/**
 * List and button are children of the screen and not of bgFrame, since LegalText looks them up
 * straight from the view. It also needs the VqScrollView part on the list, which it fills through
 * init.
 */
const legal = (name: string, title: string, view: Parameters<typeof screen>[1]) =>
  definePrefab(`res/prefab/view/${name}`, () =>
    screen(
      name,
      view,
      [
        panel("bgFrame", { size: [1040, 660], title, hue: "blue", closed: true }),
        scrollList("lblList", {
          size: [940, 456],
          y: 24,
          type: "free",
          parts: [part(VqScrollView, { interval: 14, dynamicSize: true })],
        }),
        textButton("btn_confirm", "确定", { y: -258, width: 240 }),
      ],
      [dim()],
    ),
  );

legal("userAgreement", "用户协议", part(UserAgreement, { aniType: "scale" }));
// The view picks its rows by platform, so one prefab serves all hosts.
legal("privacyPolicy", "隐私政策", part(PrivacyPolicyOld, { aniType: "scale" }));

// Here toggles and button lie inside bgFrame, as the paths in SelectLanguage demand.
definePrefab("res/prefab/view/selectLanguage", () =>
  screen(
    "selectLanguage",
    part(SelectLanguage, { aniType: "scale" }),
    [
      panel("bgFrame", { size: [760, 360], title: "Language", hue: "blue", closed: true }, [
        languages(["toggle_cn", "toggle_port", "toggle_en"], 30),
        textButton("btn_confirm", "确定", { y: -92, width: 230 }),
      ]),
    ],
    [dim()],
  ),
);
