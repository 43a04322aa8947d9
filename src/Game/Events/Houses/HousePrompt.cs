namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>A visit to a house. It can always be left, and the house then stays as it is.</summary>
public abstract class HousePrompt(GridData cell) : Prompt
{
    public const string NoGold = "MoneyNotEnough";

    public GridData Cell => cell;

    public sealed override IEnumerable<Answer> Answers => Deals.Append(new Answer(nameof(Leave), Leave));

    protected static PlayerData Run => PlayerData.Instance;

    protected static HeroData Hero => Run.Hero;

    protected static DefaultConfigure Settings => ConfigureManager.Instance.defaultConfig;

    /// <summary>The answers besides leaving that would be accepted now.</summary>
    protected abstract IEnumerable<Answer> Deals { get; }

    public void Leave() => Finish();

    protected static void Report(AnalyticsParams report) => EventCenter.instance.Raise(new AnalyticsEvent(report));

    /// <summary>
    /// Whether an answer goes ahead: the visit is not over, and nothing speaks against it. If something does, the player is told.
    /// </summary>
    protected bool Accepts(string? refusalKey) => IsOpen && (refusalKey is null || Refuse(refusalKey));

    /// <summary>Payment, goods and the house's going reach the save together, when the deal has reported its end.</summary>
    /// <param name="isLast">The visit is over with it; else it goes on, with what is left.</param>
    /// <param name="deal">Changes the run.</param>
    protected void Deal(bool isLast, Action<Action> deal)
    {
        if (isLast)
        {
            Finish(done => RunSave.AsOne(deal, done));
        }
        else
        {
            RunSave.AsOne(deal, null);
            NotifyChanged();
        }
    }

    /// <summary>The hero has no room for a potion, and may give an old one up for it.</summary>
    /// <param name="potion">Its skill.</param>
    /// <param name="taken">Takes it off the shelf, when the swap is made.</param>
    protected void OfferSwap(int potion, Action taken)
    {
        RunStage.Tip("TipOnceSkillNumLimit");
        new MedicineSwapPrompt(potion, taken).Ask(() =>
        {
            if (Deals.Any())
            {
                NotifyChanged();
            }
            else
            {
                Leave();
            }
        });
    }
}
