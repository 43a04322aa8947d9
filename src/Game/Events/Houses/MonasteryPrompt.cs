namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>The monastery does one of two things, once: it heals a little, or it buys a card.</summary>
public sealed class MonasteryPrompt(GridData cell) : HousePrompt(cell)
{
    public const int RecoverHpvalue = 12;

    /// <summary>The first lessons leave the deck alone.</summary>
    public bool BuysCards { get; } = !Guide.GuideManager.Instance.IsGuiding;

    /// <summary>The key of the reason why he can't rest here now; none when he can.</summary>
    public static string? RestRefusal => DropStaffExtern.WhyUseless(StaffType.hp);

    protected override IEnumerable<Answer> Deals
    {
        get
        {
            if (RestRefusal is null)
            {
                yield return new Answer(nameof(RecoverHp), RecoverHp);
            }

            if (BuysCards && Hero.cards.Count > 0)
            {
                yield return new Answer(nameof(SellCard), SellCard);
            }
        }
    }

    public void RecoverHp()
    {
        if (Accepts(RestRefusal))
        {
            Deal(isLast: true, done =>
            {
                Run.AddHP(RecoverHpvalue, true);
                Report(new AnalyticsParamsCollectorRecoverHp());
                MapDataExtern.SetEmpty(Cell);
                HeroTouchedEvent.Tell(HeroTouch.Heal);
                done();
            });
        }
    }

    /// <summary>On to the choice of the card; who sells none comes back here.</summary>
    public void SellCard()
    {
        if (BuysCards)
        {
            Finish(done => new MonasterySalePrompt(Cell).Ask(() =>
                Flow.AskIf(Cell.gridType == GridType.Monastery, () => new MonasteryPrompt(Cell), done)));
        }
    }
}
