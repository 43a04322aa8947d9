namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The monster's plate, with the bubble in which it speaks.</summary>
public sealed class BattleEnemyInfo : BattleRoleInfo
{
    private Tween? bubbleTween;

    public SceneObject BubbleBg { get; set; } = null!;

    public LocalizedText TextBubble { get; set; } = null!;

    /// <summary>Seconds for which a line stays, by its level.</summary>
    public float[] bubbleTimeLevels { get; set; } = [2];

    protected override void OnCreated()
    {
        this.Listen<BattleUiEventHideMonsterInfo>(Hide);
        this.Listen<BattleUiEventShowMonsterInfo>(Enter);
        this.Listen<StrikeCommandBubble>(OnBubble);
    }

    private void OnBubble(StrikeCommandBubble command)
    {
        bubbleTween?.Stop();
        BubbleBg.PopUp();
        TextBubble.SetTextByKey(command.TextKey);
        float seconds = bubbleTimeLevels[int.Clamp(command.Level, 0, bubbleTimeLevels.Length - 1)];
        bubbleTween = BubbleBg.ScaleTo(0, 0.15f).SetDelay(seconds).OnComplete(() => BubbleBg.SetActive(false));
        if (command.SoundKey is not ("" or StringExtend.EmptyCell))
        {
            AudioManager.Shot(command.SoundKey);
        }
    }
}
