namespace Dusmere.Game;

using System;
using System.Collections.Generic;
using System.Linq;
using Dusmere.Engine;
using Dusmere.QellData;

/// <summary>
/// The older window of a victory: all rewards lie side by side, to be taken in any order. It grants nothing itself. Its opener
/// sets the callbacks, calls <see cref="ExcutePop"/>, and strikes off what it has handed out; gold and the card go by themselves.
/// </summary>
[TemplatePath("Spare/BattleClear")]
public sealed class UIBattleClear : PopupWindow
{
    /// <summary>A gain counts a moment before its picture has arrived.</summary>
    private const float SecondsEarly = 0.2f;

    private BattleResult result = new();
    private bool _isInViewTime;

    public UIBattleClear() => (isOpaque, isHideSecene, isHideMainUI) = (false, false, false);

    public RewardButton BtnGetGold { get; set; } = null!;

    public RewardButton BtnGetCard { get; set; } = null!;

    public RewardButton BtnGetSoulCard { get; set; } = null!;

    public RewardButton BtnDeleteCard { get; set; } = null!;

    public RewardButton BtnGetElement { get; set; } = null!;

    public RewardButton BtnGetMedicine { get; set; } = null!;

    public Label GoldNum { get; set; } = null!;

    public SceneObject IconAniGold { get; set; } = null!;

    public SceneObject IconAniExp { get; set; } = null!;

    public float AniTime { get; set; } = 1;

    public float AniTimeExp { get; set; } = 1.5f;

    /// <summary>
    /// Hears what is still to be taken, as ones and zeros: gold, experience, card, soul card, removal, element, medicine.
    /// </summary>
    public event Action<List<int>>? OnAccidentClose;

    public event Action<int>? OnGetGold;

    public event Action<int>? OnGetExp;

    public event Action? OnGetAward;

    public event Action? OnGetSoulCard;

    public event Action? OnGetDeleteAward;

    public event Action? OnGetElement;

    public event Action? OnGetMedicine;

    /// <summary>The window was left, by its button or because nothing remained.</summary>
    public event Action? OnGetAllAward;

    private RewardButton[] Rewards => [BtnGetGold, BtnGetGold, BtnGetCard, BtnGetSoulCard, BtnDeleteCard, BtnGetElement, BtnGetMedicine];

    private static int Meteors(BattleResult result) => ConfigureManager.Instance.GetMonster(result.rewardMonId)?.MeteorProNum ?? 0;

    /// <summary>Shows the rewards of the hero's last victory.</summary>
    public void ExcutePop()
    {
        result = PlayerData.Instance.Hero.battleResult ?? new BattleResult();
        BtnGetGold.IsWaiting = result.isHaveGoldToGet == 1;
        BtnGetCard.IsWaiting = result.isHaveCardToGet == 1;
        BtnGetSoulCard.IsWaiting = result.isHaveSoulCardToGet == 1;
        BtnDeleteCard.IsWaiting = result.isHaveDeleteToGet == 1;
        BtnGetElement.IsWaiting = result.isHaveElementToGet == 1;
        BtnGetMedicine.IsWaiting = result.isHaveMedicineToGet == 1;

        var tables = ConfigureManager.Instance;
        bool isMimic = tables.GetMonster(result.rewardMonId) is { } monster && MonsterConfigExtern.IsMimic(monster);
        string meteors = result.isDropMeteor == 1
            ? $"  {QellExternsion.GetIcon("Meteor" + (ProtoConfig.Job_Type)PlayerData.Instance.Hero.job)}+{Meteors(result)}"
            : "";
        GoldNum.Text = $"{AttributeIconType.Gold.GetIcon()}+{result.rewardGoldNum}  "
            + $"{AttributeIconType.Exp.GetIcon()}+{result.rewardExpNum}{meteors}";
        BtnGetCard.Text.SetTextByKey(isMimic ? "GetKillReward" : "GetNewCard");
        BtnDeleteCard.Text.SetTextByKey(isMimic ? "GetKillReward" : "UIDeleteCard", tables.defaultConfig.FlipModeDeleteCardNum);
    }

    public void GetGold()
    {
        if (_isInViewTime || !BtnGetGold.IsWaiting)
        {
            return;
        }

        (_isInViewTime, BtnGetGold.IsWaiting) = (true, false);
        Fly(IconAniGold, AniTime, () =>
        {
            OnGetGold?.Invoke(result.rewardGoldNum);
            FreshChoseAItemData();
        });
        Fly(IconAniExp, AniTimeExp, () =>
        {
            _isInViewTime = false;
            OnGetExp?.Invoke(result.rewardExpNum);
        });
        if (result.isDropMeteor == 1)
        {
            RunStage.Tip("UITipGetMeteor", Meteors(result).ToJobMeteorStr(PlayerData.Instance.Job));
        }
    }

    public void GetAward() => Take(BtnGetCard, () =>
    {
        BtnGetCard.IsWaiting = false;
        OnGetAward?.Invoke();
    });

    public void GetSoulCard() => Take(BtnGetSoulCard, OnGetSoulCard);

    public void DeleteCard() => Take(BtnDeleteCard, OnGetDeleteAward);

    public void GetElement() => Take(BtnGetElement, OnGetElement);

    public void GetMedicine() => Take(BtnGetMedicine, OnGetMedicine);

    /// <summary>Leaves when nothing is left to take, and tells the opener what is.</summary>
    public void SpecialClose()
    {
        if (!Rewards.Any(static reward => reward.IsWaiting))
        {
            Leave();
        }

        FreshChoseAItemData();
    }

    public void Leave()
    {
        if (!PopupWindowManager.Instance.IsOpen(this))
        {
            return;
        }

        // Gold and experience that are still in the air must not be lost.
        IconAniGold.CompleteTweens();
        IconAniExp.CompleteTweens();
        (var then, OnGetAllAward) = (OnGetAllAward, null);
        Close();
        then?.Invoke();
    }

    public override bool OnBackKey()
    {
        Leave();
        return true;
    }

    private static void Fly(SceneObject icon, float seconds, Action arrive)
    {
        icon.SetActive(true);
        Tweens.Delay(seconds - SecondsEarly, () =>
        {
            icon.SetActive(false);
            arrive();
        }).SetTarget(icon);
    }

    private void FreshChoseAItemData() => OnAccidentClose?.Invoke([.. Rewards.Select(static reward => reward.IsWaiting.ToInt())]);

    private void Take(RewardButton reward, Action? handOut)
    {
        if (!_isInViewTime && reward.IsWaiting)
        {
            _isInViewTime = true;
            EngineLog.Guard(() => handOut?.Invoke());
            _isInViewTime = false;
        }
    }
}
