namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>One of the hero's skills in the skill tree's window; a click explains it.</summary>
public sealed class UISkillItem : Component, IInterfaceElement
{
    private int _skillId;

    public Image _icon { get; set; } = null!;

    public UIWorldSkillDesc _skillDesc { get; set; } = null!;

    /// <summary>Shown while a skill is being aimed.</summary>
    public SceneObject _cancelBtn { get; set; } = null!;

    public void Cancel() => SkillManager.Instance.CancelSkill();

    public void ShowCombatSkill(int skillID)
    {
        _skillId = skillID;
        _icon.Sprite = ConfigureManager.Instance.GetSkill(skillID).GetIcon();
        Object.SetActive(true);
        ShowCancel();
        this.Listen<SkillCellsMarkedEvent>(ShowCancel);
    }

    public void ShowSkillDesc() => _skillDesc.Show(_skillId, comBat: true, Object.Position);

    private void ShowCancel() => _cancelBtn.SetActive(SkillManager.Instance.markedGrids.Count > 0);
}
