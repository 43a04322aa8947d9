/*
 * Lights the samurai's marks by the layers of two buffs. A BattleUI_FreshSamuraiBar event runs the
 * same refresh with the battle it carries.
 */
namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Two marks for the sword's spirit, and two for the demon's.</summary>
public sealed class BattleUI_SamuraiBar : JobStrip
{
    private const int JianQi = 11101;
    private const int MoQi = 11102;

    public Image JianqiIcon1 { get; set; } = null!;

    public Image JianqiIcon2 { get; set; } = null!;

    public Image MoqiIcon1 { get; set; } = null!;

    public Image MoqiIcon2 { get; set; } = null!;

    public override Job_Type Job => Job_Type.Samurai;

    public override void Refresh(BattleDataCenter battle)
    {
        // The first mark needs one layer and the second two: 1 layer lights only the first, and 3
        // look the same as 2.
        var (sword, demon) = (battle.BattleDataPlayer.getBuffLayer(JianQi), battle.BattleDataPlayer.getBuffLayer(MoQi));
        Light(JianqiIcon1, Red, sword > 0);
        Light(JianqiIcon2, Red, sword > 1);
        Light(MoqiIcon1, Purple, demon > 0);
        Light(MoqiIcon2, Purple, demon > 1);
    }

    protected override void OnCreated() => this.Listen<BattleUI_FreshSamuraiBar>(ExcuteIcon);

    private void ExcuteIcon(BattleUI_FreshSamuraiBar fresh) => Refresh(fresh.Battle);
}
