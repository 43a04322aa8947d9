/*
 * Adds up the experience of the next levels from the level table and grants it through AddExp; the
 * effect is possible only if the table has a row for the last of them.
 */
namespace Dusmere.RandomEvents.Effect;

using Dusmere.Game;
using Dusmere.ProtoConfig;

/// <summary>As much experience as is missing for so many levels.</summary>
[RandomEventEffectAttr("PLAYERLEVELUP", "int")]
public sealed class PlayerLevelUp : RandomEventEffectInt
{
    public override bool IsPossible => ConfigureManager.Instance.GetLevelUp(Hero.level + Value) is not null;

    public override string? Remark => IsPossible ? null : DropStaffExtern.WhyUseless(StaffType.exp) ?? "story_too_many_levels";

    protected override void Apply()
    {
        int sum = 0;
        for (int i = 1; i <= Value && ConfigureManager.Instance.GetLevelUp(Hero.level + i) is { } level; i++)
        {
            sum += level.exp;
        }

        // Experience already held counts: levels of 50 and 70 with 30 held give 120 - 30 = 90.
        Delegates.AddExp(sum > Hero.exp ? sum - Hero.exp : sum);
    }
}
