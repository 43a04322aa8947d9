/*
 * Offers a level's awards, grants the one taken, or pays gold when they are passed over. Answers
 * lists just what can be had at once, while Take also gives the reason for a refusal and can open
 * a medicine swap. The choice ends in the inherited Settle, which clears Data.award and runs the
 * grant.
 */
namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>One of some awards, or gold for none of them.</summary>
public class LevelAwardPrompt(Lvlup data) : LevelUpPrompt(data)
{
    /// <summary>
    /// A list of its own, made once: it keeps its entries after Settle has emptied Data.award. Ids
    /// without a config row are left out.
    /// </summary>
    public IReadOnlyList<DropStaff> Awards { get; } =
        [.. data.award.Select(ConfigureManager.Instance.GetDropStaffConfig).OfType<DropStaff>()];

    /// <summary>What passing them all by pays.</summary>
    public int Gold { get; } = ConfigureManager.Instance.GetLevelUp(data.lvlUpId)?.PassReturnGoldNum ?? 0;

    /// <summary>
    /// A medicine that needs a swap is missing here, though Take accepts it.
    /// </summary>
    public override IEnumerable<Answer> Answers => Awards
        .Where(static award => award.WhyUseless() is null && award.IsCanGet())
        .Select(award => new Answer(nameof(Take), award.ID, () => Take(award)))
        .Append(new Answer(nameof(Pass), Pass));

    /// <summary>With full hands a medicine leads to the question whether to swap; the swap then counts as the choice.</summary>
    public void Take(DropStaff award)
    {
        if (!IsOpen || !Awards.Contains(award))
        {
            return;
        }

        if (award.WhyUseless() is { } reason)
        {
            Refuse(reason);
        }
        else if (award.IsCanGet())
        {
            Report(award.ID, isPassed: false);
            Settle(Data.award, award.Apply);
        }
        else if (ConfigureManager.Instance.GetSkill(award.num) is { } skill)
        {
            Refuse(skill.GetLimitTip());
            if (skill.IsMedicine())
            {
                new MedicineSwapPrompt(skill.id, () => Settle(Data.award, static done => done())).Ask();
            }
        }
    }

    /// <summary>
    /// The report carries -1 in place of an award's id.
    /// </summary>
    public void Pass() => Settle(Data.award, done =>
    {
        Report(-1, isPassed: true);
        Run.AddCoin(Gold);
        done();
    });

    private static void Report(int award, bool isPassed) =>
        EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsUpgradeAward(award, isPassed)));
}
