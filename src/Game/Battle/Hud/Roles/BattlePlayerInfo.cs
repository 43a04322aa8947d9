namespace Dusmere.Game;

using System.Collections.Generic;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>The hero's plate. A rune that takes effect rises above it for a moment, one after the other.</summary>
public sealed class BattlePlayerInfo : BattleRoleInfo
{
    private readonly Queue<Sprite> runeAnimsQueue = new();

    public Image RuneAnims { get; set; } = null!;

    /// <summary>Called by the rune's movement when it has ended.</summary>
    public void PlayNextRuneAnim()
    {
        RuneAnims.Object.SetActive(runeAnimsQueue.TryDequeue(out var picture));
        if (picture is not null)
        {
            RuneAnims.Sprite = picture;
            RuneAnims.Object.RestartAnimations();
        }
    }

    protected override void OnCreated()
    {
        this.Listen<BattleUiEventHidePlayerInfo>(Hide);
        this.Listen<BattleUiEventShowPlayerInfo>(Enter);
        this.Listen(DataChangeType.OnBattleRuneTrigger, ExcuteRuneTriggerView);
    }

    private void ExcuteRuneTriggerView(DataChangeType type, object[] paras)
    {
        if (paras is [int number] && FightingRunes.Listed(0, 1, 2).Find(rune => FightingRunes.Answers(rune, number)) is { } acting)
        {
            PlayRuneAnim(acting);
        }
    }

    private void PlayRuneAnim(Rune rune)
    {
        runeAnimsQueue.Enqueue(FightingRunes.Picture(rune)!);
        if (!RuneAnims.Object.ActiveSelf)
        {
            PlayNextRuneAnim();
        }
    }
}
