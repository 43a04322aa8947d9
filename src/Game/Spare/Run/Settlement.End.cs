namespace Dusmere.Game;

public sealed partial class Settlement
{
    /// <summary>Drops the battle's result, with whatever it had left to hand out.</summary>
    public static void EndCalculateStep()
    {
        Hero.battleResult = null;
        Run.SaveData();
    }
}
