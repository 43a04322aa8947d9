namespace Dusmere.Game;

using System;
using Dusmere.Engine;
using Dusmere.ProtoConfig;

/// <summary>Asks before a skill or potion is used: what it does, what it costs, and a button to do it.</summary>
public sealed partial class SkillConfirmUI : Component, IInterfaceElement, IFrameHook
{
    private Func<bool>? OnFireSkill;

    public SceneObject InfoRoot { get; set; } = null!;

    public Label skillDesc { get; set; } = null!;

    public Button BtnFire { get; set; } = null!;

    /// <param name="row">The skill or potion.</param>
    /// <param name="isUseless">It would do nothing now, and says so.</param>
    public void SetTextSkill(Skill row, bool isUseless)
    {
        var texts = LocalizationManager.Instance;
        string costs = Cost("Mp", row.manaCost) + Cost("Ap", row.actionCost);
        skillDesc.Text = $"<color=#DD9D5AFF>{texts.GetString(row.name)} : </color>{texts.GetString(row.description)}{costs}"
            + (isUseless ? $"\n<color=#DD9D5AFF>{texts.GetString("UISkillUseless")}</color>" : "");
    }

    /// <summary>The battle may move on while the panel is open, so the deed decides anew, and says whether it was done.</summary>
    public void Show(SceneObject beside, bool isAffordable, Func<bool> onFire)
    {
        OnFireSkill = onFire;
        Object.SetActive(true);
        BtnFire.Interactable = isAffordable;
        InfoRoot.PlaceBeside(beside);
        InfoRoot.PopUp();
        Input.Current.Pointer.SpendClick();
    }

    public void OnBtnFire()
    {
        var deed = OnFireSkill;
        OnBtnClose();
        if (deed?.Invoke() == false)
        {
            BuffInUI.Instance?.ActiveCannotPlayWindow(LocalizationManager.Instance.GetString("currentSkillCantUse"));
        }
    }

    public void OnBtnClose()
    {
        OnFireSkill = null;
        Object.SetActive(false);
    }

    public void OnFrame()
    {
        if (Input.Current.Take(Key.Escape))
        {
            OnBtnClose();
        }
    }

    private static string Cost(string icon, int amount) => amount < 1 ? "" : $"\n{QellExternsion.GetIcon(icon)} : {amount}";
}
