/*
 * Explains a skill with its costs and starts it on the map. Show remembers the skill's id, which
 * UseSkill passes to SkillManager. Prayer and meditation go on to a card window whose pick is
 * handed to SkillManager.UseOnCard, while wall breaking and teleport close the window above this
 * panel.
 */
namespace Dusmere.Game;

using System;
using System.Numerics;
using Dusmere.Engine;

/// <summary>Describes one skill and offers to use it on the map. A click beside its button hides it.</summary>
public sealed class UIWorldSkillDesc : Component, IInterfaceElement
{
    public Label _desc { get; set; } = null!;

    /// <summary>Its parent goes to the skill's entry.</summary>
    public SceneObject _useBtn { get; set; } = null!;

    public SceneObject _disableBtn { get; set; } = null!;

    public int ThisSkillID { get; private set; }

    public bool IsCombat { get; private set; }

    private static SkillManager Skills => SkillManager.Instance;

    public void Show(int skillID, bool comBat, Vector3 pos)
    {
        // An unknown id returns before anything is changed, so the panel keeps its former skill
        // and visibility.
        if (ConfigureManager.Instance.GetSkill(skillID) is not { } skill)
        {
            return;
        }

        (ThisSkillID, IsCombat) = (skillID, comBat);
        Object.SetActive(true);
        _useBtn.Parent!.Position = pos;
        // Just one of the two buttons shows: use for a map skill, the disabled one for a combat
        // skill.
        _useBtn.SetActive(!comBat);
        _disableBtn.SetActive(comBat);
        _desc.Text = $"<color=#DD9D5AFF>{skill.GetName()} : </color>{skill.GetDoc()}"
            + $"\n{Cost("Mp", skill.manaCost)}\n{Cost("Ap", skill.actionCost)}";

        // A cost below 1 leaves its text empty, but its line break stays: mana 0 and action 2 give
        // a blank line and then the action cost.
        static string Cost(string icon, int cost) => cost < 1 ? "" : $"{QellExternsion.GetIcon(icon)} : {cost}";
    }

    public void Hide() => Object.SetActive(false);

    public void GetErrotString() => PopupWindowManager.Instance.ShowTipByKey(IsCombat ? "BattleSkillCant" : "CoolDownNotEnough");

    public void UseSkill()
    {
        Hide();
        // Has to come before the card window, because UseOnCard decides by the CurrentUseSkill
        // that is set here.
        Skills.UseSkill(ThisSkillID);
        switch ((MapSkill)ThisSkillID)
        {
            case MapSkill.Pray:
                ShowPray();
                break;
            case MapSkill.Meditate:
                ShowMeditate();
                break;
            case MapSkill.DestroyWall or MapSkill.Teleport:
                // The marked cells lie behind the window.
                Object.GetAbove<Window>()?.Close();
                break;
        }
    }

    private static void ShowPray() => AskForCard(CardProcess.SELECTCARD, "SelectPrayCard", GetBtnString);

    private static void ShowMeditate() => AskForCard(CardProcess.DELETE, "selectCardDelete", null);

    /// <summary>
    /// The card already prayed for offers "Cancel", because UsePraySkill sets prayCardID back to 0
    /// when the same card is picked again.
    /// </summary>
    private static string GetBtnString(int id) => RunAsking.Text(id == PlayerData.Instance.Hero.prayCardID ? "Cancel" : "SelectPrayCard");

    private static void AskForCard(CardProcess process, string titleKey, Func<int, string>? button)
    {
        if (PopupWindowManager.Instance.showPopupWindow<UICardView>() is { } deck)
        {
            (deck.process, deck.selectWndTitle, deck.str_funcButton, deck.onSelectCard) =
                (process, RunAsking.Text(titleKey), button, Skills.UseOnCard);
            // Ends the skill whenever the card window closes, whether or not a card was picked.
            deck.windowCloseListener += Skills.CancelSkill;
        }
    }
}
