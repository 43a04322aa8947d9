/*
 * Changes the hero himself when the gift for the start of a run is carried out: his buffs, gold,
 * life, level and potions. GiftEffect has checked the number of parameters before Give runs, so
 * the fixed indexes into given are within range. Effects that finish at once call done themselves;
 * the others hand it to the call or notice that ends later.
 */
namespace Dusmere.InitialRewardEffect;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Game;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>battles;buff;layers;also against bosses</summary>
[InitialRewardEffectAttr("AddCombatBuff", "int;Buff;int;flag")]
internal sealed class AddCombatBuff() : GiftEffect(4)
{
    protected override void Give(List<string> given, Action done)
    {
        var buff = new CombatBuff { buff = given[1].ToInt(), layer = given[2].ToInt() };
        // The first parameter counts battles and the third counts layers; they go into different
        // records and must not be swapped.
        var gift = new CombatBuffCount { buff = buff, count = given[0].ToInt(), isNeedAppearInBoss = given[3].ToInt() };
        HeroExtern.AddBuffCount(Run.Hero, gift);
        done();
    }
}

[InitialRewardEffectAttr("AddGold", "int")]
internal sealed class AddGold() : GiftEffect(1)
{
    protected override string Name => "InitialReward";

    protected override void Give(List<string> given, Action done) => DropStaffExtern.Apply(StaffType.gold, given[0].ToInt(), done);
}

[InitialRewardEffectAttr("AddHpPercent", "number")]
internal sealed class AddHpPercent() : GiftEffect(1)
{
    protected override void Give(List<string> given, Action done)
    {
        Run.AddHpByPercent(given[0].ToFloat());
        done();
    }
}

[InitialRewardEffectAttr("AddMaxHpPercent", "number")]
internal sealed class AddMaxHpPercent() : GiftEffect(1)
{
    protected override void Give(List<string> given, Action done)
    {
        // The share is taken from the present maximum and its fraction is cut off: 0.25 of 70 is
        // 17.5 and adds 17.
        Run.AddMaxHp((int)(given[0].ToFloat() * Run.Hero.maxhp));
        done();
    }
}

[InitialRewardEffectAttr("LvUp", "int")]
internal sealed class LvUp() : GiftEffect(1)
{
    /// <summary>
    /// Levels are turned into experience first, so they are gained through AddExp, which also takes
    /// over done.
    /// </summary>
    protected override void Give(List<string> given, Action done) =>
        Run.AddExp(Run.GetExpForLevels(given[0].ToInt()), isCheckLvlUp: true, done);
}

[InitialRewardEffectAttr("RandomMedicine", "int")]
internal sealed class RandomMedicine() : GiftEffect(1)
{
    protected override void Give(List<string> given, Action done)
    {
        // OfType drops the ids that have no row, so neither the loop nor the notice meets a null.
        List<DropStaff> drawn =
        [
            .. Run.GetRandomInitialMedicine(given[0].ToInt())
                .Select(ConfigureManager.Instance.GetDropStaffConfig).OfType<DropStaff>(),
        ];
        // The potions are applied one after another, and a single notice then lists the amounts of
        // them all.
        Flow.ForEach(drawn, DropStaffExtern.Apply, () => new MedicinesGainNotice(drawn.ConvertAll(static row => row.num)).Ask(done));
    }
}
