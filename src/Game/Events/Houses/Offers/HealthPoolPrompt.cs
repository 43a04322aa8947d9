/*
 * Fixes price and healing when the prompt is made, then leaves payment, healing and emptying the
 * cell to BuildExtern.
 */
namespace Dusmere.Game;

using Dusmere.ProtoConfig;
using Dusmere.QellData;

/// <summary>Heals for gold; every bath of a run makes the next one dearer.</summary>
public sealed class HealthPoolPrompt : HouseOffer
{
    public HealthPoolPrompt(GridData cell)
        : base(cell)
    {
        var floor = ConfigureManager.Instance.GetLab(Run.Floor.level) ?? new Lab();
        // With 20 to add and a factor of 10, the first bath costs 30 and the third 50.
        CostPrice = floor.springHpAddGlod + (floor.springHpMulGlod * (Hero.useHealthPoolNum + 1));
        // The cast rounds down: 15 percent of 85 plus 5 is 17.75, which heals 17.
        Heal = (int)((floor.springHpMul / 100f * Hero.maxhp) + floor.springHpAdd);
    }

    public override int CostPrice { get; }

    public int Heal { get; }

    public override string? Refusal => Hero.hp >= Hero.maxhp ? "FullBlood" : base.Refusal;

    protected override void Fulfil() => Deal(isLast: true, done =>
    {
        BuildExtern.RecoverHealthInPool(Cell, Heal, -CostPrice);
        done();
    });
}
