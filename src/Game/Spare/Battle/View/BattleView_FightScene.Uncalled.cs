namespace Dusmere.Game;

public sealed partial class BattleView_FightScene
{
    /// <summary>Silences the battle's music.</summary>
    public void Pause() => bgmEvent?.Stop();
}
