namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>What stands at a fighter's feet: life and buffs. It is out of sight until the HUD's entry brings it.</summary>
public abstract class BattleRoleInfo : Component, IInterfaceElement
{
    protected void Hide() => Object.SetActive(false);

    protected void Enter() => Object.PopUp();
}
