/*
 * Shows the victory's window with made-up spoils, a meteor among them, so that its whole course
 * can be seen.
 */
namespace Dusmere.Game;

internal sealed class UIBattleclearNewSample : PromptSample<UIBattleclearNew>
{
    public override string? WayOut => null;

    public override bool StaysAtBackKey => true;

    /// <summary>
    /// The steps add up to the 50 announced: 20 from 80 to 100, then 30 in the next level.
    /// </summary>
    protected override Prompt MakePrompt() =>
        new BattleClearNotice(
            new(AddGold: 128, AddMeteor: 2, AddExpTotalNum: 50, [new(80, 100), new(100, 100), new(0, 150), new(30, 150)]),
            isNeedMeteorAni: true);
}
