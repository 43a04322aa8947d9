/*
 * Writes the monster's name, level and class seal from its config row, and hides or pops up the
 * tag when the HUD's events ask for it.
 */
namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>The tag beside the monster's life: its name, its level and the seal of its class.</summary>
public sealed class BattleUi_MonsterName : BattleHudPart
{
    public LocalizedText MonsterName { get; set; } = null!;

    public Label MonsterLevel { get; set; } = null!;

    public Image LvIcon { get; set; } = null!;

    public override void Refresh(BattleDataCenter battle)
    {
        // Refresh runs often, so the name key serves as the mark of what is shown: while it is the
        // same, level and seal are not written again either.
        if (battle.monCfg is { } row && MonsterName.Key != row.name)
        {
            MonsterName.SetTextByKey(row.name);
            MonsterLevel.Text = $"LV{row.level}";
            LvIcon.Sprite = row.GetMonLvTypeIcon();
            // Without a seal the image is switched off.
            LvIcon.Enabled = LvIcon.Sprite is not null;
        }
    }

    protected override void OnCreated()
    {
        this.Listen<BattleUiEventHideMonsterName>(HideEnemyName);
        this.Listen<BattleUiEventShowMonsterName>(ShowEnemyName);
    }

    private void HideEnemyName() => Object.SetActive(false);

    private void ShowEnemyName() => Object.PopUp(delay: 0.1f);
}
