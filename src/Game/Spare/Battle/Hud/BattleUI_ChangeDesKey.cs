namespace Dusmere.Game;

using Dusmere.Engine;

/// <summary>Lets an event of a template put another text on a label: <c>click="@Note.SetTextByKey(UIEndTurn)"</c>.</summary>
public sealed class BattleUI_ChangeDesKey : Component, IInterfaceElement
{
    public LocalizedText Text { get; set; } = null!;

    public void SetTextByKey(string key) => Text.SetTextByKey(key);
}
