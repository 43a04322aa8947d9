/*
 * Sells the experience of the next level's row. Outside the challenge one sale settles the offer;
 * in it, each sale is followed by a new prompt.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Sells the next level: once, but in the challenge again and again, each at its own price.</summary>
public sealed class ChancelPrompt(GridData cell) : HouseOffer(cell)
{
    private readonly LvUp? nextLevel = ConfigureManager.Instance.GetLevelUp(Hero.level + 1);

    public override int CostPrice => IsChallenge ? nextLevel?.chancelPrice ?? 0 : Settings.ChancelCostPrice;

    public override string? Refusal => base.Refusal ?? (nextLevel is null ? "UIReachMaxLevel" : null);

    private static bool IsChallenge => DataCenter.Instance.IsChanllengeMode();

    protected override void Fulfil()
    {
        if (!IsChallenge)
        {
            Settle(done => Run.AddExp(nextLevel!.exp, true, done));
            return;
        }

        // The next row is read only at construction, so a further level needs a new prompt. It
        // inherits done, and the visit ends with the last one.
        Finish(done => RunSave.AsOne(
            paid =>
            {
                Run.AddCoin(-CostPrice);
                Run.AddExp(nextLevel!.exp, true, paid);
            },
            () => new ChancelPrompt(Cell).Ask(done)));
    }
}
