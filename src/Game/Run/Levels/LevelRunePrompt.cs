namespace Dusmere.Game;

using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>One of some runes of the job's skill tree; a talent lets the offer be drawn again for gold.</summary>
public sealed class LevelRunePrompt(Lvlup data) : LevelUpPrompt(data)
{
    public IReadOnlyList<Rune> Runes => [.. Data.runes.Select(ConfigureManager.Instance.GetRune).OfType<Rune>()];

    /// <summary>Never when the top level's runes are all on offer already: the gold would buy nothing.</summary>
    public bool CanReroll => Data.canRefreshNum > 0 && JobDataIncrement.CanRefreshEquip(Run.Job)
        && (Data.lvlUpId != ConfigureManager.Instance.GetMaxPlayerLevel() || Run.UltraRunesBeside(Data.runes).Any());

    public int CostCoin { get; } = ConfigureManager.Instance.defaultConfig.RefreshEquipCost;

    public override IEnumerable<Answer> Answers
    {
        get
        {
            foreach (int rune in Data.runes)
            {
                yield return new Answer(nameof(Take), rune, () => Take(rune));
            }

            if (CanReroll && Run.Hero.coin >= CostCoin)
            {
                yield return new Answer(nameof(Reroll), () => Reroll());
            }
        }
    }

    public void Take(int rune)
    {
        if (Data.runes.Contains(rune))
        {
            Settle(Data.runes, done =>
            {
                Run.Hero.lastEquipIdFromLvUp = rune;
                EventCenter.instance.Raise(new AnalyticsEvent(new AnalyticsParamsUpgradeAwardSkill(rune)));
                JobDataRune.EnSockPicked(Run.Job, rune, done);
            });
        }
    }

    public bool Reroll()
    {
        if (!IsOpen || !CanReroll || !Run.TryPay(CostCoin))
        {
            return false;
        }

        RandManager.Instance.RefreshSeedWithLevel(Data.lvlUpId, --Data.canRefreshNum);

        // When the tree has nothing else, the offer stays rather than ending empty.
        if (Run.GetUpgradeRune(Data.lvlUpId, [.. Data.runes]) is { Count: > 0 } others)
        {
            Data.runes.Clear();
            Data.runes.AddRange(others);
        }

        Run.SaveData();
        NotifyChanged();
        return true;
    }
}
