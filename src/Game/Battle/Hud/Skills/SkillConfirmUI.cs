namespace Dusmere.Game;

using System;
using Dusmere.Engine;

/// <summary>Asks before a skill or potion is used: what it does, what it costs, and a button to do it.</summary>
public sealed class SkillConfirmUI : Component, IInterfaceElement, IFrameHook
{
    private Func<bool>? asked;

    public SceneObject InfoRoot { get; set; } = null!;

    public Label skillDesc { get; set; } = null!;

    public Button BtnFire { get; set; } = null!;

    public void Show(BattleData_Skill skill, SceneObject slot)
    {
        var (row, texts, skills) = (skill.Config, LocalizationManager.Instance, BattleDataCenter.Instance.Skills);
        string costs = Cost("Mp", row.manaCost) + Cost("Ap", row.actionCost);
        string info = $"<color=#DD9D5AFF>{texts.GetString(row.name)} : </color>{texts.GetString(row.description)}{costs}";
        Ask(info, slot, skills.IsAffordable(skill), () => skills.Release(skill) == SkillCheck.Usable);
    }

    /// <summary>The battle may move on while the panel is open, so the deed decides anew, and says whether it was done.</summary>
    public void Ask(string info, SceneObject beside, bool isAffordable, Func<bool> deed)
    {
        asked = deed;
        Object.SetActive(true);
        skillDesc.Text = info;
        BtnFire.Interactable = isAffordable;
        InfoRoot.PlaceBeside(beside);
        InfoRoot.PopUp();
    }

    public void OnBtnFire()
    {
        var deed = asked;
        OnBtnClose();
        if (deed?.Invoke() == false)
        {
            BuffInUI.Instance?.ActiveCannotPlayWindow(LocalizationManager.Instance.GetString("currentSkillCantUse"));
        }
    }

    public void OnBtnClose()
    {
        asked = null;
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
