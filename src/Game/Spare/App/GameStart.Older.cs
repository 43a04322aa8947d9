namespace Dusmere.Game;

using Dusmere.Engine;

public static partial class GameStart
{
    /// <summary>The older HUD is no window of its own: it goes with a fight, or with all fights of a floor.</summary>
    static partial void UseOlderHud(StartOptions options, ref string? fight, ref bool isUsed)
    {
        if (options["window"] == nameof(BattleUI))
        {
            BattleUI.UseInAllBattles();
            fight ??= options["floor"] is null ? BattleUI.SampleFight : null;
            isUsed = true;
        }
    }
}
