// Words that are pictures: Chinese, English, Portuguese. The game asks for them by language.
// Size in design pixels; hue of the outline as in the interface kit.

const BIG = { size: 54, hue: "green" };
/**
 * Styles like this one are the fourth item of a row of words and are spread into the finished
 * entry. A row that needs another hue makes a copy, as in { ...TITLE, hue: "blue" }, so the shared
 * style stays as it is.
 */
const NOTE = { size: 30, hue: "navy" };
const TITLE = { size: 64, hue: "coral" };
const CITY = { size: 44, hue: "blue" };
/**
 * The yellow shows only on the trial and for-good labels, because the day labels override the hue.
 */
const SMALL = { size: 28, hue: "yellow" };
const BUTTON = { size: 32, hue: "green" };

/**
 * Makes seven rows whose names are the prefix and the day: days("sign_") gives sign_1 to sign_7,
 * and days("") gives "1" to "7". The prefix must be a string, since a number would be added to the
 * day. Day 7 is coral, the others are blue.
 */
const days = (before) =>
  Object.fromEntries(
    [1, 2, 3, 4, 5, 6, 7].map((day) => [
      before + day,
      [`第${day}天`, `Day ${day}`, `Dia ${day}`, { ...SMALL, hue: day === 7 ? "coral" : "blue" }],
    ]),
  );

/** Folder of the plain path, then the words. */
const WORDS = {
  homeUI: {
    lbl_startGame: ["开始游戏", "Start", "Jogar", BIG],
    lbl_superStart: ["超级开局", "Super Start", "Super Início", BIG],
    lbl_maxLevel: ["最高关卡", "Best stage", "Melhor fase", NOTE],
    lbl_stageMode: ["闯关模式", "Stages", "Fases", NOTE],
    lbl_cooperation: ["合作模式", "Co-op", "Co-op", NOTE],
    lbl_endless: ["无尽模式", "Endless", "Infinito", NOTE],
    world1_1: ["纽约", "New York", "Nova York", CITY],
    world1_2: ["悉尼", "Sydney", "Sydney", CITY],
    world1_3: ["东京", "Tokyo", "Tóquio", CITY],
    world1_4: ["巴黎", "Paris", "Paris", CITY],
    world1_5: ["华盛顿", "Washington", "Washington", CITY],
    world2_1: ["埃及", "Egypt", "Egito", CITY],
  },
  selectLevel: {
    lbl_boxReward: ["宝箱奖励", "Chest rewards", "Baús", NOTE],
    lbl_passReward: ["通关奖励", "Stage rewards", "Prêmios da fase", NOTE],
  },
  gameUI: {
    guide_attack_lbl: ["攻击！", "Attack!", "Ataque!", { size: 48, hue: "coral" }],
    guide_go_lbl: ["前进！", "Go!", "Avante!", { size: 48, hue: "green" }],
  },
  gameResultUI: {
    success_title: ["关卡胜利", "Victory", "Vitória", TITLE],
    fail_title: ["挑战失败", "Defeat", "Derrota", { ...TITLE, hue: "blue" }],
    lbl_rewardMul2: ["双倍领取", "2x Reward", "Prêmio 2x", { size: 44, hue: "yellow" }],
    lbl_rewardMul3: ["三倍领取", "3x Reward", "Prêmio 3x", { size: 44, hue: "yellow" }],
  },
  modelClothes: {
    lbl_wear: ["穿戴", "Wear", "Vestir", BUTTON],
    lbl_tryout: ["试用", "Try out", "Testar", BUTTON],
    lab_goto: ["前往", "Go", "Ir", BUTTON],
    lbl_Immediately: ["立即获得", "Get it now", "Pegar agora", BUTTON],
  },
  boxReward: {
    tiyan: ["试用", "Trial", "Teste", SMALL],
    yongjiu: ["永久", "For good", "Para sempre", SMALL],
  },
  "activity/dragonBoat": {
    lbl_alreadyFinish: ["已完成", "Completed", "Concluído", BUTTON],
    lbl_alreadyGet: ["已领取", "Claimed", "Resgatado", BUTTON],
    lbl_get: ["领取", "Get", "Pegar", BUTTON],
    lbl_to: ["前往", "Go", "Ir", BUTTON],
    lbl_watch: ["观看", "Watch", "Assistir", BUTTON],
  },
  sign: {
    again: ["再领一次", "Claim again", "Pegar de novo", { size: 44, hue: "yellow" }],
    double_rec: ["双倍领取", "2x Reward", "Prêmio 2x", { size: 44, hue: "yellow" }],
    ...days("sign_"),
  },
  limitSignIn: days(""),
  invite: {
    lab_0: ["已领取", "Claimed", "Resgatado", { size: 34, hue: "grey" }],
    lab_1: ["领取", "Get", "Pegar", { size: 36, hue: "green" }],
    lab_2: ["邀请", "Invite", "Convidar", { size: 36, hue: "yellow" }],
  },
  loadinGame: {
    lbl0: ["触手越多，撞得越狠！", "More tentacles, more wreckage!", "Mais tentáculos, mais estrago!", NOTE],
    lbl1: ["红色的一头最危险，躲开它！", "The red end is dangerous: dodge it!", "A ponta vermelha é perigosa: desvie!", NOTE],
    lbl2: ["打败首领，就能打开宝箱！", "Beat the boss to open chests!", "Vença o chefe para abrir baús!", NOTE],
  },
  videoTips: {
    title: ["未观看完视频", "Video not finished", "Vídeo incompleto", NOTE],
    lbl_tips: ["需要看完广告才有奖励哦", "Watch the whole ad to get your reward", "Assista até o fim para ganhar", NOTE],
    lbl_comfirn: ["确定", "Confirm", "Confirmar", BUTTON],
    lbl_cancel: ["取消", "Cancel", "Cancelar", BUTTON],
  },
};
/**
 * The key is the extra folder, the value the folder in WORDS whose words it repeats. A value that
 * matches no folder there adds nothing and raises no error.
 */
const SAME_FOLDERS = { "activity/capsuleToys": "activity/dragonBoat", shopProp: "boxReward" };

/**
 * The order is that of the first three items in each row, since the index picks the word. Chinese
 * must stay first, because index 0 also fills the plain paths. A fourth language needs a new place
 * for the style: list[3] would otherwise be taken as its text.
 */
const LANGUAGES = ["Chinese", "English", "Portuguese"];

/** One group a language; Chinese words also answer to their plain paths. */
export const texts = Object.fromEntries(
  LANGUAGES.map((language, i) => {
    // Words of all folders land together in this one folder of the language, so the folder they
    // came from is lost and only their names tell them apart.
    const folders = { [`languages/texture/${language}`]: {} };
    for (const [folder, words] of Object.entries(WORDS))
      for (const [name, list] of Object.entries(words)) {
        const wish = { text: list[i], ...list[3] };
        // The first word of a name wins. Were a later folder to use the same name, its word would
        // be missing here, though it would still get its own plain path in Chinese.
        folders[`languages/texture/${language}`][name] ??= wish;
        // Any index but 0 stops here, so English and Portuguese have no plain paths.
        if (i) continue;
        // Looks the table up backwards: for boxReward it finds ["shopProp"], for a folder without
        // a double an empty list.
        const same = Object.keys(SAME_FOLDERS).filter((other) => SAME_FOLDERS[other] === folder);
        // A folder is created with its first word. The Chinese "tiyan" ends up under
        // res/texture/boxReward and res/texture/shopProp, and both hold the same object as the
        // language folder, so a change to one shows in all of them.
        for (const one of [folder, ...same]) (folders[`res/texture/${one}`] ??= {})[name] = wish;
      }
    return [`words-${language}`, folders];
  }),
);
