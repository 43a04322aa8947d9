namespace Dusmere.Game;

using System.Numerics;
using Dusmere.Engine;

/// <summary>The monster's plate, with the bubble in which it speaks.</summary>
public sealed class BattleEnemyInfo : BattleRoleInfo
{
    /// <summary>Where the bubble's tail may lie, from the middle of the screen: beside the monster's hand, above its stun meter.</summary>
    private static readonly (Vector2 Low, Vector2 High) Room = (new(150, 98), new(318, 130));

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
        PutBesideHead();
        BubbleBg.PopUp();
        TextBubble.SetTextByKey(command.TextKey);
        float seconds = bubbleTimeLevels[int.Clamp(command.Level, 0, bubbleTimeLevels.Length - 1)];
        bubbleTween = BubbleBg.ScaleTo(0, 0.15f).SetDelay(seconds).OnComplete(() => BubbleBg.SetActive(false));
        if (command.SoundKey is not ("" or StringExtend.EmptyCell))
        {
            AudioManager.Shot(command.SoundKey);
        }
    }

    private void PutBesideHead()
    {
        if (BattleView_FightScene.Instance?.EnemyAnimator is { } monster)
        {
            var head = monster.Figure.PlaceOf("head") * Picture.UnitsPerSpace;
            var tail = Vector2.Clamp(new Vector2(head.X + 35, head.Y + 5), Room.Low, Room.High);
            BubbleBg.LocalPosition = Object.ToLocal(Object.GetAbove<Canvas>()!.Root.Object.ToWorld(new Vector3(tail, 0)));
        }
    }
}
