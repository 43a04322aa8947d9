namespace Dusmere.Game.Tests.Run;

/// <summary>
/// What a run hands out, and what it changes. <see cref="RunScene"/> tells how to read the rows. All that a row doesn't name must
/// stay as it is.
/// </summary>
internal static class RunOutcomes
{
    /// <summary>Small rewards of chests, shops and levels: the columns <c>type</c> and <c>num</c> of <c>DropStaff</c>.</summary>
    public static readonly (string Script, string Changes)[] OfAwards =
    [
        ("gold;7", "coin+7"),
        ("hp;7", "hp+7"),
        ("mana;2", "mp+2"),
        ("action;1", "action+1"),
        ("equipSlot;1", ""),
        ("exp;12", "LevelAwardPrompt(Take/Pass)+1 coin+30 exp+2 hp+7 level+1 maxhp+4"),
        ("exp;3", "exp+3"),
        ("maxhp;7", "hp+7 maxhp+7"),
        ("handCount;1", "cardNum+1"),
        ("Skill;30104", "SkillGainNotice+1 skills:30104/0/0+1"),
        ("UpgradeCard;1", "UpgradePickPrompt(Pick/Skip)+1 cards:101-1 cards:102+1 isCardUpgraded+1"),
        ("DeleteCard;1", "RemovePickPrompt(Pick/Skip)+1 cards:101-1 coin+20 isCardRemoved+1"),
        ("CopyCard;1", "CardGainNotice+1 CopyPickPrompt(Pick/Skip)+1 cards:101+1"),
        ("hpPerCent;10", "hp+8"),
        ("maxhpPercent;10", "hp+8 maxhp+8"),
        ("Medicine;20001", "skills:20001/0/0+1"),
        ("Rune;1001", "EquipRunes:1001+1 RuneGainNotice+1 hp+6 maxhp+6"),
    ];

    /// <summary>Where such a row is offered to a warrior, on three floors and at some levels. By itself it is everywhere.</summary>
    public static readonly (string Columns, string Places)[] OfOffers =
    [
        ("dropWhere=0", "Buildings, floors 1 2 3, levels 2 4 5 8"),
        ("dropWhere=1", "LevelUp, floors 1 2 3, levels 2 4 5 8"),
        ("dropWhere=3", "Mimic, floors 1 2 3, levels 2 4 5 8"),
        ("floor=2", "LevelUp, floors 2 3, levels 2 4 5 8"),
        ("floor=1|2", "LevelUp, floors 1 2, levels 2 4 5 8"),
        ("heroLevel=4|8", "LevelUp, floors 1 2 3, levels 4 5 8"),
        ("heroLevel=5|5", "LevelUp, floors 1 2 3, levels 5"),
        ("class=3|5", "nowhere"),
        ("weight=0", "nowhere"),
        ("cost=99", "LevelUp, floors 1 2 3, levels 2 4 5 8"),

        // A skill that he doesn't know, and his own.
        ("type=8 num=30104", "LevelUp, floors 1 2 3, levels 2 8"),
        ("type=8 num=30101", "nowhere"),
    ];

    /// <summary>Gifts for the start of a run.</summary>
    public static readonly (string Script, string Changes)[] OfStartGifts =
    [
        ("AddCombatBuff;3;68;2;1", "buffCounts:68/2/3/1+1 | fight: buff:68+2"),
        ("AddGold;80", "coin+80"),
        ("AddHpPercent;0.1", "hp+8"),
        ("AddMaxHpPercent;0.1", "maxhp+8"),
        ("LvUp;1", "LevelAwardPrompt(Take/Pass)+1 coin+30 hp+7 level+1 maxhp+4"),
        ("RandomMedicine;2", "MedicinesGainNotice+1 skills+2"),
        ("DeleteCard;1", "RemovePickPrompt(Pick/Skip)+1 cards:101-1 isCardRemoved+1"),
        ("AddRandomLegendCard;1", "CardGainNotice+1 cards+1"),
        ("AddRandomCurseCard;1", "CardGainNotice+1 cards+1"),
        ("AddRandomLegendAndCurseCard", "CardsGainNotice+1 cards+2"),
        ("AddRandomCard;0-0-0-1;0-1-0-0", "CardChoicePrompt(Take/Skip)+2 CardGainNotice+2 cards+2"),
    ];

    /// <summary>Runes, when they are gained.</summary>
    public static readonly (string Script, string Changes)[] OfRunes =
    [
        // What the hero has.
        ("maxHp;5", "hp+5 maxhp+5"),
        ("addGold;10|maxHp;-5", "coin+10 maxhp-5"),
        ("maxAp;1|maxMana;2", "action+1 mp+2"),
        ("equipSlot;1", "equipslot+1"),
        ("AddStartCardNum;1", "StartHandNumber+1"),
        ("AddView;1", "view+1"),
        ("AddPsionic;3", "psionicNum+3"),
        ("AddLvAwardPsionic;1", "psionicNumLvIncrement+1"),
        ("DecreaseRefreshCost;5", "refreshCardCost-5"),

        // Experience.
        ("addExp;3", "exp+3"),
        ("lvUp;1", "LevelAwardPrompt(Take/Pass)+1 coin+30 hp+7 level+1 maxhp+4"),
        ("AddExpByCardNum;0.5", "exp+2"),
        ("AddAttributeByPlayerCardsCount;1;0.5", "exp+2"),
        ("AddAttributeByPlayerCardsCount;2;0.5", "action+2"),
        ("AddAttributeByPlayerCardsCount;3;0.5", ""),

        // The deck.
        ("CreatCard;102;2", "CardGainNotice+1 cards:102+2"),
        ("copyCard;1;2", "CardGainNotice+2 CopyPickPrompt(Pick/Skip)+1 cards:101+2"),
        ("deleteCard;9", "RemovePickPrompt(Pick/Skip)+4 cards:101-4 isCardRemoved+1"),
        ("upgradeCard;1|addGold;3", "UpgradePickPrompt(Pick/Skip)+1 cards:101-1 cards:102+1 coin+3 isCardUpgraded+1"),
        ("upgradeCardRandom;2", "cards:101-2 cards:102+2 isCardUpgraded+1"),
        ("upgradeCardById;101", "cards:101-4 cards:102+4 isCardUpgraded+1"),
        ("UpgradeAllCard", "cards:101-4 cards:102+4 isCardUpgraded+1"),
        ("ReplaceCardById;101-105;2", "cards:101-2 cards:105+2"),

        // Skills and fights.
        ("AddSkill;30104", "SkillGainNotice+1 skills:30104/0/0+1"),
        ("AddRandomSkill;30104;5", "SkillGainNotice+1 skills:30104/0/0+1"),
        ("Combat;Passive;68;5", "fight: buff:68+5"),
        ("Combat;Skill;30104", "fight: skill:30104+1"),

        // What monsters leave.
        ("AddElement;2-0-0-1", "ElementsGainNotice+1 ElementsNum:Dark+1 ElementsNum:Fire+2"),
        ("AddMonCard;105", "cardDrops:105/5/0+1"),
        ("AddMonCardWeight;3-20", "classDropAdditions:3/20+1"),
        ("AddKillDropElement;3;1-0-0-0", "killDropIncrement:0/3/1+1"),
    ];

    /// <summary>Talents, in the run after they were learnt.</summary>
    public static readonly (string Script, string Changes)[] OfTalents =
    [
        // The hero who sets out.
        ("AddMaxHp;5", "start: hp+5 maxhp+5"),
        ("AddBaseMana;2", "start: mp+2"),
        ("AddStartGold;20", "start: coin+20"),
        ("AddStartExp;1", "start: exp+1"),
        ("AddStartCriticalDamage;0.25", "start: criticalDamage+0.25"),
        ("AddBattleStartCardNum;1", "start: StartHandNumber+1"),
        ("AddView;1", "start: view+1"),
        ("AddStartPsionic;6@Necromancer", "start: psionicNum+6"),
        ("AddStartElement;2@Elementalist", "start: ElementsNum+2"),
        ("AddStartSkill;20001", "start: skills:20001/0/0+1"),
        ("AddStartRune;1001", "start: startRune:1001+1"),
        ("AddAdvancedCard;101-102", "start: cards:101-2 cards:102+2"),
        ("AddAffixType;5@Elementalist", "start: infusion:5+1"),

        // What he may do again.
        ("AddBackBeforeBattleNum;1", "start: BackBeforeBattleNum+1"),
        ("AddBackThisFloorNum;1", "start: BackThisFloorNum+1"),
        ("AddRefreshNum;1 > OpenRefreshCard", "won: CardChoicePrompt(Take/Skip)-1 CardChoicePrompt(Take/Skip/Reroll)+1"),
        ("OpenRefreshCard > AddRefreshNum;1",
            "start: RefreshCardNum+1 | won: CardChoicePrompt(Take/Skip)-1 CardChoicePrompt(Take/Skip/Reroll)+1"),
        ("AddRefreshEquipNum;1 > OpenRefreshEquip", "levels: LevelRunePrompt(Take/Reroll)+1 LevelRunePrompt-1"),
        ("OpenRefreshEquip > AddRefreshEquipNum;1", "start: RefreshEquipNum+1 | levels: LevelRunePrompt(Take/Reroll)+1 LevelRunePrompt-1"),

        // What opens.
        ("OpenBribe", "start: takesBribes+1"),
        ("OpenRandomStartRune", "start: Question(Yes/No)+1"),
        ("OpenCombatPotentialBtn", "start: showsPotential+1"),
        ("UnlockJob;6", "start: awake:Necromancer+1"),
        ("UnlockDrop", ""),

        // On his way.
        ("AddFearValueDecreasePercent;0.2", "fight: monster.maxDizziness-20"),
        ("AddRandomBuffNum;1 > AddRandomBuff;68-2-5", "fight: buff:68+2"),
        ("AddRandomBuff;68-2-5 > AddRandomBuffNum;1", "fight: buff:68+2"),
        ("AddMonsterDropGold;3", "won: coin+3"),
        ("AddUpLvRecoverHp;2", "levels: hp+4"),
        ("AddPassLayerGold;7", "floor: coin+7"),
        ("AddPassDungeonAddExp;1", "floor: exp+1"),
        ("AddPassDungeonRecoverHp;0.1", "floor: hp+10"),
    ];

    /// <summary>The columns and effects of a difficulty, from the start to the second floor.</summary>
    public static readonly (string Script, string Changes)[] OfDifficulties =
    [
        // The hero.
        ("BirthLife;0.5", "start: hp-40 rule.InithpPercent-0.5"),
        ("ChangeCardDraw;7", "start: cardNum+2 rule.CardDrawNum+7 rule.OpenChangeCardDraw+1"),
        ("ChangeCardLimit;3", "start: maxHandCard-7 rule.HandCardLimit-7 rule.OpenChangeHandCardLimit+1"),
        ("PassLayerHpAddDel;0.1", "start: rule.PassLayerHpRegainPercent-0.1 | floor: hp-10"),
        ("RandomCurseCard",
            "start: floor1.curseCardId:951+1 floor2.curseCardId:951+1 floor3.curseCardId:951+1 "
                + "rule.OpenPassCurseCard+1 | floor: cards:951+1 floor2.curseCardId:951-1"),
        ("RemoveOrderRune", "start: rule.RemoveOrderRune+1 startRune:98-1"),

        // Whom he meets.
        ("OpenTwoBoss", "start: floor1.secondBoss+1 floor2.secondBoss+1 floor3.secondBoss+1 rule.OpenTwoBoss+1"),
        ("ChangeEndBoss;4901", "start: floor4.isBoss+1 floor4.lastBoss:4901+1 floor4.secene:5+1 rule.ReplaceEndBoss:4901+1"),
        ("ChangeEndBoss;4901 > ChangeEndBoss2;4902", "start: floor4.secondBoss+1 rule.ReplaceEndBoss2:4902+1"),
        ("ChangeDungeonKillMonster;2",
            "start: floor1.needKillNum-3 floor2.needKillNum-3 floor3.needKillNum-3 rule.NeedKillNum-4 "
                + "rule.OpenChangeDungeonNeedKillMonster+1"),
        ("MimicAttackChance=0|1|0", "floor: hasMimics+1"),
        ("BrokenHeartModeKeyMonsterPool=1109|2111|3107", "start: floor2.keyMonsterId:2107-1 floor2.keyMonsterId:2111+1"),
        ("BrokenHeartModeKeyCardId=101", "start: keyCardId:101+1 keyCardId:901-1"),

        // The floors.
        ("sceneLevel=1;2;3", "start: floor3.secene:3+1 floor3.secene:4-1"),
        ("RandomMap",
            "start: floor1.exclisiveBuildingNum+1 floor2.exclisiveBuildingNum+1 floor3.exclisiveBuildingNum+1 rule.OpenRandomMap+1"),
        ("UnsureBuilding=1|2|0", "start: floor1.chestNum+1 floor2.chestNum+1"),
        ("UnsureBuilding=1|1|0 > UnsureBuildingPool=3|1|3", "start: floor2.blackSmithNum+1 floor2.chestNum-1"),
        ("ChestNum=0;0|1;1|3;3", "start: floor1.chestNum-1 floor3.chestNum+2"),
        ("ChestNum=0;2|0;2|0;2 ChestNumTotal=0;0 > ChestNumTotal=6;6", "start: floor1.chestNum+2 floor2.chestNum+2 floor3.chestNum+2"),
        ("CardshopNum=0;0|1;1|3;3", "start: floor1.cardShopNum-1 floor3.cardShopNum+2"),
        ("CardshopNum=0;2|0;2|0;2 CardshopTotal=0;0 > CardshopTotal=6;6",
            "start: floor1.cardShopNum+2 floor2.cardShopNum+2 floor3.cardShopNum+2"),
        ("runeShopNum=0;0|1;1|3;3",
            "start: floor1.artifactShopNum-1 floor3.artifactShopNum+2 meteorPrice-40 meteorsOnSale-1 | floor: "
                + "meteorPrice+40 meteorsOnSale+1"),
        ("runeShopNum=0;2|0;2|0;2 runeShopTotal=0;0 > runeShopTotal=6;6",
            "start: floor1.artifactShopNum+2 floor2.artifactShopNum+2 floor3.artifactShopNum+2 meteorPrice+80 meteorsOnSale+2"),
        ("RandomEventNum=0;0|1;1|3;3", "start: floor1.randItemNum-1 floor3.randItemNum+2"),
        ("RandomEventNum=0;2|0;2|0;2 RandomEventtotal=0;0 > RandomEventtotal=6;6",
            "start: floor1.randItemNum+2 floor2.randItemNum+2 floor3.randItemNum+2"),
        ("RandomEventBuildingNum=0;0|1;1|3;3", "start: floor1.randomBuildingNum-1 floor3.randomBuildingNum+2"),
        ("RandomEventBuildingNum=0;2|0;2|0;2 RandomEventBuildingtotal=0;0 > RandomEventBuildingtotal=6;6",
            "start: floor1.randomBuildingNum+2 floor2.randomBuildingNum+2 floor3.randomBuildingNum+2"),
        ("blacksmith=0;0|1;1|3;3", "start: floor1.blackSmithNum-1 floor3.blackSmithNum+2"),
        ("blacksmith=0;2|0;2|0;2 blacksmithTotal=0;0 > blacksmithTotal=6;6",
            "start: floor1.blackSmithNum+2 floor2.blackSmithNum+2 floor3.blackSmithNum+2"),
        ("attributeShop=0;0|1;1|3;3", "start: floor1.attributeNum-1 floor3.attributeNum+2"),
        ("attributeShop=0;2|0;2|0;2 attributeShopTotal=0;0 > attributeShopTotal=6;6",
            "start: floor1.attributeNum+2 floor2.attributeNum+2 floor3.attributeNum+2"),
        ("Monastery=0;0|1;1|3;3", "start: floor1.MonasteryNum-1 floor3.MonasteryNum+2"),
        ("Monastery=0;2|0;2|0;2 MonasteryTotal=0;0 > MonasteryTotal=6;6",
            "start: floor1.MonasteryNum+2 floor2.MonasteryNum+2 floor3.MonasteryNum+2"),
        ("Healthpool=0;0|1;1|3;3", "start: floor1.healthPoolNum-1 floor3.healthPoolNum+2"),
        ("Healthpool=0;2|0;2|0;2 HealthpoolTotal=0;0 > HealthpoolTotal=6;6",
            "start: floor1.healthPoolNum+2 floor2.healthPoolNum+2 floor3.healthPoolNum+2"),

        // Meteors.
        ("shopMeteorNum=1;3;1", "floor: meteorsOnSale+2"),
        ("shopMeteorPrice=40;60;40", "floor: meteorPrice+20"),
        ("meteorTotalNumIncrement=9 > meteorIncrementCoe=99", "won: MeteorNum+1"),
        ("meteorIncrementCoe=99 meteorTotalNumIncrement=-99 > meteorTotalNumIncrement=0", "won: MeteorNum+1"),

        // Rules by which nothing goes that these runs show.
        ("StrengthenBoss", "start: rule.BossDiffCulty+1"),
        ("StrengthenMonster", "start: rule.MonsterDiffulty+1"),
        ("AddLayer", "start: rule.LayerAdd+1"),
        ("BribeMonster", "start: rule.OpenBribeMonster+1"),
        ("DropCardLimit;1-2", "start: rule.MonDropCardLimit:1/2+1"),
        ("InitialReward", "start: rule.OpenInitialReward+1"),
        ("LimitMonsterNum;1 > LimitMonsterNum;2", "start: rule.monsterLimit+1"),
        ("MapEffect", "start: rule.OpenMapEffect+1"),
        ("RandomSeed", "start: rule.OpenRandomSeed+1"),
        ("WithoutLvupCard", "start: rule.IsCanDropLvupCard-1"),
    ];

    /// <summary>Those that show at the end of a tale.</summary>
    public static readonly (string Script, string Changes)[] OfLastPages =
    [
        ("RewardAddition=0.5", "end: account.scoreDifficultyRewards:100-1 account.scoreDifficultyRewards:150+1"),
        ("EndMovie=2", ""),
        ("PassRewardItemId=1-3301",
            "end: account.LootByItemId:3201-1 account.LootByItemId:3301+1 account.itemHistory:3201-1 account.itemHistory:3301+1"),
        ("BrokenHeartModeKeyCardAdvancedId=101", "boss: cards:101+1 cards:902-1"),
        ("BrokenHeartModeKeyBossId=4901", "boss: floor4.lastBoss:4901+1 floor4.lastBoss:5903-1"),
        ("BrokenHeartModePassSkinReward=7", "end: account.skinStamps-23"),
    ];
}
