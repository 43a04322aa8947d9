namespace Dusmere.Game;

/// <summary>What an entry of the trace tree is about.</summary>
public sealed class TempParam
{
    public BattleData_Intention? m_intention { get; set; }

    public TimingVKRBase? m_timing { get; set; }

    public BaseBattleStrikeCommand? m_command { get; set; }

    public NodeColorType m_ColorType { get; set; } = NodeColorType.Normal;
}
