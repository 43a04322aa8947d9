namespace Dusmere.Game;

using System.Collections.Generic;
using System.Numerics;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>
/// The row of buffs under a fighter. Changes are shown one after the other, so that each can be followed; nobody waits for
/// them, and whoever plays on has seen enough.
/// </summary>
public abstract partial class BattleUI_BaseRoleBuff : BattleHudPart
{
    private const float PauseSeconds = 0.7f;

    // So many find room under the life bar.
    private const int LargeSigns = 6;
    private const int SmallSigns = 10;

    private readonly Queue<TmpBuffAni> aniQue = new();
    private readonly List<BattleUI_BuffIcon> icons = [];
    private Tween? pause;

    public GridLayout buffPanel { get; set; } = null!;

    public IReadOnlyList<BattleUI_BuffIcon> BuffIconList => icons;

    public abstract bool isPlayer { get; }

    /// <summary>Whether a buff belongs in the row. The shield has its own place, on the life bar.</summary>
    public static bool IsListed(Buff row) =>
        BattleView_BuffManager.HasIcon(row) && row.id != BuffLogicManager.Shield && !BattleTalentBuff.IsTalentBuff(row.id);

    public override void Refresh(BattleDataCenter battle)
    {
        var role = battle.GetTargetRole(isPlayer);
        for (int i = icons.Count - 1; i >= 0; i--)
        {
            if (icons[i].config.id != BuffLogicManager.Encore)
            {
                Correct(icons[i].config, role.getBuffLayer(icons[i].config.id));
            }
        }

        foreach (var buff in role.buffs)
        {
            if (IsListed(buff.config))
            {
                Correct(buff.config, buff.layer);
            }
        }

        if (battle.Tables.Buff(BuffLogicManager.Encore) is { } encore)
        {
            Correct(encore.Row, role.CardsToActTwice);
        }
    }

    /// <summary>Shows at once what still waits for its turn.</summary>
    public void CatchUp()
    {
        while (aniQue.TryDequeue(out var change))
        {
            Show(change.buffConfig, change.buffResultLayer);
        }
    }

    protected override void OnCreated()
    {
        this.Listen<BattleEventPlayerPlayCard>(CatchUp);
        this.Listen<BattleEventPlayerRoundEnd>(CatchUp);
        this.Listen<StrikeCommandRoleAddBuff>(command =>
        {
            if (command.AimRoleToAddBuff.isPlayer == isPlayer)
            {
                dealBuffCommond(command);
            }
        });
        this.Listen<StrikeCommandBuffTriggered>(command =>
        {
            if (command.isPlayer == isPlayer)
            {
                PlayBuffTriggered(command.buffId);
                PlayRuneTrigger(command.runeId);
            }
        });
        this.Listen<BattleEventTest_ClearBuff>(BattleEventTest_ClearBuffHandler);
    }

    /// <summary>Layers of the fighter's buff have changed.</summary>
    protected virtual void dealBuffCommond(StrikeCommandRoleAddBuff command)
    {
        if (command.RealBuffChangeLayer != 0 && Battle.Tables.Buff(command.GetBuffChangedID) is { } buff && IsListed(buff.Row))
        {
            aniQue.Enqueue(new(buff.Row, command.buffLayerResult));
            if (pause is not { IsActive: true })
            {
                CreateOrUdpateNextBuff();
            }
        }
    }

    /// <summary>A buff has acted that a rune may stand behind; else the number is not positive.</summary>
    protected virtual void PlayRuneTrigger(int runeId)
    {
    }

    protected void Hide() => buffPanel.Object.SetActive(false);

    protected virtual void Enter()
    {
        CatchUp();
        buffPanel.Object.SetActive(true);
        for (int i = 0; i < icons.Count; i++)
        {
            icons[i].Object.PopUp(delay: i * 0.05f);
        }
    }

    private BattleUI_BuffIcon? GetBuffIcon(int buffId) => icons.Find(icon => icon.config.id == buffId);

    private void PlayBuffTriggered(int buffId)
    {
        if (GetBuffIcon(buffId) is { } icon)
        {
            BattleView_BuffManager.AnimateBuffIcon(icon);
        }
    }

    private void BattleEventTest_ClearBuffHandler()
    {
        icons.ForEach(static icon => icon.Object.Destroy());
        icons.Clear();
        RefreshBuffScale();
        Debug.Log("AB: BattleUI_BaseRoleBuff Clear!");
    }

    private void CreateOrUdpateNextBuff()
    {
        while (aniQue.TryDequeue(out var change))
        {
            Show(change.buffConfig, change.buffResultLayer);
            if (BattleAnimData.Instance is { isAccelerated: true })
            {
                continue;
            }

            if (!BattleConfig.Instance.isAddBuffAnimInQueue)
            {
                pause = Tweens.Delay(PauseSeconds, CreateOrUdpateNextBuff).SetTarget(Object);
                return;
            }

            StampOnBody(change.buffConfig, change.buffResultLayer);
        }
    }

    partial void StampOnBody(Buff row, int layers);

    // What no command has told comes after what already waits.
    private void Correct(Buff row, int layers)
    {
        if (aniQue.Count == 0)
        {
            Show(row, layers);
        }
        else if (LayersToCome(row.id) != layers)
        {
            aniQue.Enqueue(new(row, layers));
        }
    }

    private int LayersToCome(int buffId)
    {
        int layers = GetBuffIcon(buffId)?.layer ?? 0;
        foreach (var change in aniQue)
        {
            layers = change.buffConfig.id == buffId ? change.buffResultLayer : layers;
        }

        return layers;
    }

    private void Show(Buff row, int layers)
    {
        var icon = GetBuffIcon(row.id);
        if (layers > 0 || row.isAlwaysShow != 0)
        {
            (icon ?? CreateABuffAni(row)).RefreshBuffLayer(layers);
        }
        else if (icon is not null)
        {
            RemoveBuff(icon);
        }
    }

    private BattleUI_BuffIcon CreateABuffAni(Buff row)
    {
        var icon = BattleView_BuffManager.CreateBuffIcon(row, 0, buffPanel.Object);
        icons.Add(icon);
        icon.Object.PopUp();
        RefreshBuffScale();
        return icon;
    }

    private void RemoveBuff(BattleUI_BuffIcon icon)
    {
        icons.Remove(icon);
        icon.Object.StopTweens();
        icon.Object.ScaleTo(0.3f, 0.1f).OnComplete(icon.Object.Destroy);
        RefreshBuffScale();
    }

    // A crowd moves closer together instead of scrolling: beyond the life bar cards may stand. Only the smallest signs leave room
    // for a second line above the hand.
    private void RefreshBuffScale()
    {
        buffPanel.Columns = int.Clamp(icons.Count, LargeSigns, SmallSigns);
        float scale = (float)LargeSigns / buffPanel.Columns;
        buffPanel.Object.LocalScale = new Vector3(scale);
        icons.ForEach(icon => icon.IsShowDescBigIcon = scale < 1);
    }

    /// <summary>A change of layers that waits to be shown.</summary>
    private readonly record struct TmpBuffAni(Buff buffConfig, int buffResultLayer);
}
