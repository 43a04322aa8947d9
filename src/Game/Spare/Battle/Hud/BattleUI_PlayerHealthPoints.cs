namespace Dusmere.Game;

using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The hero's older life bar, in the frame of his job. Jobs without one of their own have the warrior's.</summary>
public sealed class BattleUI_PlayerHealthPoints : BattleUI_BaseHealthPoints
{
    public SceneObject WarriorBar { get; set; } = null!;

    public SceneObject SamuraiBar { get; set; } = null!;

    public SceneObject PaladinBar { get; set; } = null!;

    public SceneObject NecromancerBar { get; set; } = null!;

    public SceneObject HpBarGroup { get; set; } = null!;

    public override bool isPlayer => true;

    protected override void OnStarted() => ShowBarWithJob();

    private void ShowBarWithJob()
    {
        var frame = (Job_Type?)PlayerData.Instance.heroData?.job switch
        {
            Job_Type.Samurai => SamuraiBar,
            Job_Type.Paladin => PaladinBar,
            Job_Type.Necromancer => NecromancerBar,
            _ => WarriorBar,
        };
        frame.SetActive(true);
        HpBarGroup.SetParent(frame, keepWorldPlace: false);
    }
}
