namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Asks before a skill or potion is used: what it does, what it costs, and a button to do it.</summary>
public sealed class SkillConfirmUI : Component, IInterfaceElement, IFrameHook
{
    private BattleData_Skill? asked;

    public SceneObject InfoRoot { get; set; } = null!;

    public Label skillDesc { get; set; } = null!;

    public Button BtnFire { get; set; } = null!;

    public void Show(BattleData_Skill skill, SceneObject slot)
    {
        var (row, texts) = (skill.Config, LocalizationManager.Instance);
        asked = skill;
        Object.SetActive(true);
        skillDesc.Text = $"<color=#DD9D5AFF>{texts.GetString(row.name)} : </color>{texts.GetString(row.description)}{Cost("Mp", row.manaCost)}{Cost("Ap", row.actionCost)}";
        BtnFire.Interactable = BattleDataCenter.Instance.Skills.IsAffordable(skill);
        InfoRoot.PlaceBeside(slot);
        InfoRoot.PopUp();
    }

    /// <summary>The battle may have moved on since the panel opened, so the rules decide anew.</summary>
    public void OnBtnFire()
    {
        var skill = asked;
        OnBtnClose();
        if (skill is not null && BattleDataCenter.Instance.Skills.Release(skill) != SkillCheck.Usable)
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
