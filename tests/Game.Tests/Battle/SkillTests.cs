/*
 * Tests the hero's skills and potions, and the buffs both sides start with. Rows and held skills
 * have to be in place before Start, after which the tests use the slots in the order the skills
 * were given. They then compare the answer of Use with what was paid, lost or dealt.
 */
namespace Dusmere.Game.Tests;

using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;
using Xunit;

public sealed class SkillTests
{
    [Fact]
    public void A_potion_is_gone_after_one_use_but_a_skill_acts_as_often_as_it_is_paid()
    {
        using var game = new BattleFixture();
        Give(game, 7, "PhysicalDamage;4@Enemy").manaCost = 3;
        Give(game, 8, "PhysicalDamage;10@Enemy").isNeedDeleteAfterUse = 1;
        // A second potion of the same id, so the last assert can tell one used potion from all of
        // its kind.
        game.Hero.skills.Add(new SkillData { id = 8 });
        game.Start(1);
        game.Player.Mpt = 2;
        var (skill, potion) = (game.Center.Skills.Slots[0], game.Center.Skills.Slots[1]);

        Assert.Equal([SkillCheck.Usable, SkillCheck.NotNow], [game.Battle.Use(potion), game.Battle.Use(potion)]);
        Assert.Equal(SkillCheck.Usable, game.Battle.Use(skill));
        // The cost of 3 takes the 2 in Mpt first and the last 1 from Mp, which falls from 5 to 4.
        Assert.Equal((0, 4), (game.Player.Mpt, game.Player.Mp));
        // The next use leaves 1 mana, too little for another 3.
        Assert.Equal([SkillCheck.Usable, SkillCheck.Unaffordable], [game.Battle.Use(skill), game.Battle.Use(skill)]);
        // The potion's 10 and two blows of 4 make 18, taken from 50.
        Assert.Equal(32, game.Enemy.heroData.hp);

        // The battle has to end before the held skills are compared: of 7, 8 and 8, one 8 is gone.
        game.Do("Suicide@Enemy");
        Assert.Equal([7, 8], game.Hero.skills.Select(held => held.id));
    }

    [Theory]
    [InlineData("FunctionNULL", "SelfHpValue<10", SkillCheck.Unfit)]
    [InlineData("CantUseSkill", "NULL", SkillCheck.Unaffordable)]
    [InlineData("ForbidCardAndSkill", "NULL", SkillCheck.Unaffordable)]
    [InlineData("Suicide@Enemy", "NULL", SkillCheck.NotNow)]
    public void A_refused_skill_costs_nothing(string effectBefore, string condition, SkillCheck refusal)
    {
        using var game = new BattleFixture();
        var row = Give(game, 7, "FunctionNULL");
        (row.actionCost, row.manaCost, row.isNeedDeleteAfterUse, row.Conditions) = (1, 1, 1, condition);
        game.Start(1).Do(effectBefore);

        Assert.Empty(game.Battle.GetUsableSkills());
        Assert.Equal(refusal, game.Battle.Use(game.Center.Skills.Slots[0]));
        // Had the use been paid, this would read 2, 4 and 0.
        Assert.Equal((3, 5, 1), (game.Player.Action, game.Player.MpAll, game.Player.heroData.skills.Count));
    }

    /// <summary>Only a card can turn its list of conditions with an exclamation mark.</summary>
    [Theory]
    [InlineData("NULL", 0, 0)]
    [InlineData("SelfHpValue>10|X", 1, 1)]
    [InlineData("!SelfHpValue>50", 0, 1)]
    public void A_condition_of_a_skill_that_cant_be_read_is_logged_and_left_out(string cell, int conditions, int errors)
    {
        using var game = new BattleFixture();
        Give(game, 7, "FunctionNULL").Conditions = cell;
        game.Start(1);

        Assert.Equal(conditions, game.Center.Skills.Slots[0].Conditions.Count);
        // RemoveAll counts the lines with exactly this text and takes them out of the fixture's
        // errors. In "SelfHpValue>10|X" the first part is kept and only X is logged.
        Assert.Equal(errors, game.Errors.RemoveAll(text => text == "[Skill Conditions][key:skill][conditions] format is error!"));
    }

    [Theory]
    [InlineData(0, "999000:1 2:3 4:1 30800:2")]
    [InlineData(1, "999000:1 4:1 30800:2")]
    public void Both_sides_begin_with_the_buffs_they_bring_along(int monsterType, string heroBuffs)
    {
        using var game = new BattleFixture();
        foreach (int id in (int[])[2, 3, 4, 5, 6, 30800])
        {
            game.Buff(id);
        }

        (game.Monster.type, game.Monster.skill) = (monsterType, "5;2|6;0");
        game.Hero.buffCounts.Add(new CombatBuffCount { buff = new CombatBuff { buff = 2, layer = 3 }, count = 1 });
        // A count of 0 keeps this buff out in both cases.
        game.Hero.buffCounts.Add(new CombatBuffCount { buff = new CombatBuff { buff = 3, layer = 1 }, count = 0 });
        // The flag lets buff 4 appear against monster type 1, where buff 2 is missing. Its count
        // of 2 doesn't multiply the layers: it shows as 4:1.
        game.Hero.buffCounts.Add(new CombatBuffCount { buff = new CombatBuff { buff = 4, layer = 1 }, count = 2, isNeedAppearInBoss = 1 });
        // Three draws from a pool of one give a single buff, and 308 comes out as 30800.
        var talents = new JobIncrement { randomBuffNum = 3 };
        talents.randomBuffPool.Add(new RandomBuffInfo { buffId = 308, layer = 2, weigh = 1 });
        PlayerData.Instance.JobData = new JobData { increment = talents };
        game.Start(1);

        // The monster's "6;0" has no layers and is left out, so only 5:2 remains.
        Assert.Equal((heroBuffs, "5:2"), (Buffs(game.Player), Buffs(game.Enemy)));
        // Drawing must not use up the talents' own pool, nor may the battle write its buffs back
        // to the hero.
        Assert.Single(talents.randomBuffPool);
        Assert.Empty(game.Hero.combatBuffs);

        static string Buffs(BattleData_Role role) => string.Join(' ', role.buffs.Select(buff => $"{buff.buffID}:{buff.layer}"));
    }

    private static Skill Give(BattleFixture game, int id, string effect)
    {
        // The row points to its effect by the intention's key. It is returned so that a test can
        // still set costs and conditions before Start; "NULL" stands for no conditions.
        var row = new Skill { id = id, name = "skill", Conditions = "NULL", SkillEffect = game.Intention(effect).proro_key_1 };
        game.Tables.Add(row);
        game.Hero.skills.Add(new SkillData { id = id });
        return row;
    }
}
